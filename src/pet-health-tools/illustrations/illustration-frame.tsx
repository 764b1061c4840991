/*
 * Wraps a picture in a centred box that screen readers announce as one image by its label; the
 * caller's style comes last and can override the centring.
 */
import type { PropsWithChildren } from 'react'
import { View, type StyleProp, type ViewStyle } from 'react-native'
import { tw } from '~/packages/theme'

interface Props extends PropsWithChildren {
  /** What the picture says, in words. */
  label: string
  style?: StyleProp<ViewStyle>
  testID: string
}

export const IllustrationFrame = ({ label, style, testID, children }: Props) => (
  <View
    accessible
    accessibilityRole="image"
    accessibilityLabel={label}
    style={[tw`items-center`, style]}
    testID={testID}
  >
    {children}
  </View>
)
