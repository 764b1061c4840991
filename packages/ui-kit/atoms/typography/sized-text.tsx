import { Text, type TextProps, type TextStyle } from 'react-native'
import { browserTextSize } from './browser-text-size'

/** The system's text size enlarges a text up to this factor. */
export const MAX_FONT_SIZE_MULTIPLIER = 1.5

interface Props extends Omit<TextProps, 'style'> {
  style?: TextStyle
}

/** A text that follows the system's text size, up to a limit that the screens are made for. */
export const SizedText = ({
  style,
  allowFontScaling = true,
  maxFontSizeMultiplier = MAX_FONT_SIZE_MULTIPLIER,
  ...props
}: Props) => (
  <Text
    {...props}
    allowFontScaling={allowFontScaling}
    maxFontSizeMultiplier={maxFontSizeMultiplier}
    style={allowFontScaling ? browserTextSize(style, maxFontSizeMultiplier ?? Infinity) : style}
  />
)
