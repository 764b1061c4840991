import { HeaderHeightContext } from '@react-navigation/elements'
import { useContext } from 'react'
import { KeyboardAvoidingView, Platform, type KeyboardAvoidingViewProps } from 'react-native'

/** Keeps what it holds above the phone's keyboard, also on a screen that begins below a header. */
export const KeyboardAvoiding = (props: Omit<KeyboardAvoidingViewProps, 'behavior'>) => (
  <KeyboardAvoidingView
    behavior={Platform.OS === 'ios' ? 'padding' : 'height'}
    keyboardVerticalOffset={useContext(HeaderHeightContext)}
    {...props}
  />
)
