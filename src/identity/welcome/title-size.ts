import type { TextStyle } from 'react-native'

/** How wide the letters of a word are on average, in parts of their size: those of the widest font. */
const LETTER_WIDTH = 0.6

/** Some languages have long words. None is broken: where the window is too narrow for one, the title is smaller. */
export const titleSize = (title: string, width: number, { fontSize = 0, lineHeight = 0 }: TextStyle) => {
  const longestWord = Math.max(...title.split(/[\s-]+/).map(word => word.length))
  const scale = Math.min(1, width / (longestWord * LETTER_WIDTH * fontSize))
  return { fontSize: Math.floor(fontSize * scale), lineHeight: Math.ceil(lineHeight * scale) }
}
