/*
 * Turns a name into a component with the props of a drawn picture, so that text can stand wherever
 * an icon is expected.
 */
import { Text, View } from 'react-native'
import { fonts, tw } from '~/packages/theme'
import { isColour, type Picture } from './picture'

/** The name of a firm whose logo is its own, as plain text. */
export const word = (name: string): Picture =>
  function Word({ width, height = 24, fill, style, testID }) {
    const color = isColour(fill) ? { color: fill } : tw`text-typography-secondary`
    // 72 is only the least width, so a longer name widens the box.
    return (
      <View testID={testID} style={[{ minWidth: width ?? 72, height }, style]}>
        <Text
          numberOfLines={1}
          allowFontScaling={false}
          style={{ ...color, fontFamily: fonts.bold[0], fontSize: 18, lineHeight: height, textAlign: 'center' }}
        >
          {name}
        </Text>
      </View>
    )
  }
