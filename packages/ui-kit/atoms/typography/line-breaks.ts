import type { TextProps, TextStyle } from 'react-native'

/**
 * No word hangs alone on the last line; centred, all lines are about as long. Long words are divided, such as German ones;
 * an iPhone can't do that.
 */
export const lineBreaks = (isCentred: boolean) =>
  ({
    textBreakStrategy: isCentred ? 'balanced' : 'highQuality',
    android_hyphenationFrequency: 'normal',
    lineBreakStrategyIOS: 'push-out',
  }) satisfies TextProps

/** The same for the browser. `textWrap` would let a text of one line wrap. */
export const browserLineBreaks = (isCentred: boolean) =>
  ({ textWrapStyle: isCentred ? 'balance' : 'pretty', hyphens: 'auto', hyphenateLimitChars: '14 5 5' }) as TextStyle
