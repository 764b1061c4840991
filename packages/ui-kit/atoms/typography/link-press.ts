import type { GestureResponderEvent, TextProps } from 'react-native'

type KeyPress = Pick<KeyboardEvent, 'key'>

/** Makes a text a link that also answers to the keyboard: in the browser a text alone takes presses of the pointer only. */
export const linkPress = (onPress: () => void) => {
  const press: TextProps & { onKeyDown: (event: KeyPress) => void } = {
    accessibilityRole: 'link',
    onPress: (_event: GestureResponderEvent) => onPress(),
    onKeyDown: ({ key }) => key === 'Enter' && onPress(),
  }
  return press
}
