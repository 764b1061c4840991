import type { ReactNode } from 'react'
import type { TextProps, TextStyle } from 'react-native'

/** An e-mail address, or a number or code that stands alone: who copies it would take a hyphen for a part of it. */
const READ_BY_LETTER = /\S@\S|^\S*\d\S*$/

const isDivided = (text: ReactNode) => !(typeof text === 'string' && READ_BY_LETTER.test(text))

/**
 * No word hangs alone on the last line; centred, all lines are about as long. Long words are divided, such as German ones;
 * an iPhone can't do that.
 */
export const lineBreaks = (isCentred: boolean, text: ReactNode) =>
  ({
    textBreakStrategy: isCentred ? 'balanced' : 'highQuality',
    android_hyphenationFrequency: isDivided(text) ? 'normal' : 'none',
    lineBreakStrategyIOS: 'push-out',
  }) satisfies TextProps

/** The same for the browser. `textWrap` would let a text of one line wrap. */
export const browserLineBreaks = (isCentred: boolean, text: ReactNode) =>
  ({
    textWrapStyle: isCentred ? 'balance' : 'pretty',
    hyphens: isDivided(text) ? 'auto' : 'manual',
    hyphenateLimitChars: '14 5 5',
  }) as TextStyle
