/** What goes on with the sign before it: the second half of a letter, an accent, a tone of skin, a joint. */
const GOES_ON = /^[\uDC00-\uDFFF\p{M}\p{Cf}\p{Emoji_Modifier}]/u
const IS_OPEN = /[\uD800-\uDBFF\u200D]$/
/** A flag is made of two letters. */
const IS_HALF_A_FLAG = /(?<!\p{Regional_Indicator})\p{Regional_Indicator}(\p{Regional_Indicator}{2})*$/u
const BEGINS_WITH_A_FLAG = /^\p{Regional_Indicator}/u

const isWithinSign = (before: string, after: string) =>
  GOES_ON.test(after) || IS_OPEN.test(before) || (IS_HALF_A_FLAG.test(before) && BEGINS_WITH_A_FLAG.test(after))

/** The text's beginning, at most so long. An emoji at its end stays whole, or is left out. */
export const cutText = (text: string, length: number) => {
  if (text.length <= length) return text
  let end = length
  while (end > 0 && isWithinSign(text.slice(0, end), text.slice(end))) end--
  return text.slice(0, end)
}
