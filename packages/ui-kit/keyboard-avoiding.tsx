import { KeyboardAvoidingView, Platform, type KeyboardAvoidingViewProps } from 'react-native'

/** Keeps what it holds above the phone's keyboard. */
export const KeyboardAvoiding = (props: Omit<KeyboardAvoidingViewProps, 'behavior'>) => (
  <KeyboardAvoidingView behavior={Platform.OS === 'ios' ? 'padding' : 'height'} {...props} />
)
