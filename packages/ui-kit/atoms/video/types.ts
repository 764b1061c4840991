import type { Ref } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'

export interface VideoProps {
  uri: string
  /** Without controls only the first picture is seen. */
  withControls?: boolean
  /** "cover" fills the box, "contain" shows the whole picture. */
  fit?: 'cover' | 'contain'
  onError?: (message: string) => void
  ref?: Ref<{ pause: () => void }>
  accessibilityLabel?: string
  style?: StyleProp<ViewStyle>
  testID?: string
}
