export interface TextPart {
  text: string
  /** Where a press on the words leads. */
  link?: string
}

const ANCHOR_START = /<a href=["']/
const ANCHOR_OR_WORDS = /<a href=["'](?<link>.*?)["']>(?<linkWords>.*?)<\/a>|(?<words>[^<]+)/g

/** Splits a text with `<a href="…">` in it into its plain words and its links. */
export const extractText = (text: string): TextPart[] => {
  if (!text) return []
  if (!ANCHOR_START.test(text)) return [{ text: text.trim() }]

  let end = 0
  const parts: TextPart[] = []
  for (const { 0: match, index, groups = {} } of text.matchAll(ANCHOR_OR_WORDS)) {
    end = index + match.length
    parts.push(groups.words ? { text: groups.words } : { text: groups.linkWords?.trim() ?? '', link: groups.link })
  }
  const rest = text.slice(end)
  return rest ? [...parts, { text: rest }] : parts
}

/** A text is split; ready-made parts are taken as they are. */
export const getTextsArrayByProps = ({ text, texts = [] }: { text?: string; texts?: TextPart[] }) =>
  text === undefined ? texts : extractText(text)
