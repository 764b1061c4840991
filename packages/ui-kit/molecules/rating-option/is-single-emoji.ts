/** One code point that is a picture or is kept free for one. A flag or a toned hand is made of several. */
export const isSingleEmoji = (text: string) => /^(?=\p{Emoji}|\p{Cn})\p{Extended_Pictographic}$/u.test(text)
