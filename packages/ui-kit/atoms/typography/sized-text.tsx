import { Platform, Text, type TextProps, type TextStyle } from 'react-native'
import { browserTextSize } from './browser-text-size'
import { browserLineBreaks, lineBreaks } from './line-breaks'

/** The system's text size enlarges a text up to this factor. */
export const MAX_FONT_SIZE_MULTIPLIER = 1.5

interface Props extends Omit<TextProps, 'style'> {
  style?: TextStyle
}

/** A text that follows the system's text size, up to a limit that the screens are made for, and breaks into even lines. */
export const SizedText = ({
  style,
  allowFontScaling = true,
  maxFontSizeMultiplier = MAX_FONT_SIZE_MULTIPLIER,
  ...props
}: Props) => {
  const isCentred = style?.textAlign === 'center'
  const sizedStyle = allowFontScaling ? browserTextSize(style, maxFontSizeMultiplier ?? Infinity) : style
  return (
    <Text
      {...lineBreaks(isCentred, props.children)}
      {...props}
      allowFontScaling={allowFontScaling}
      maxFontSizeMultiplier={maxFontSizeMultiplier}
      style={Platform.OS === 'web' ? { ...browserLineBreaks(isCentred, props.children), ...sizedStyle } : sizedStyle}
    />
  )
}
