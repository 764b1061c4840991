import type { TextStyle } from 'react-native'
import { colors, fonts, tw } from '~/packages/theme'
import { BASE_CLASSES } from '../typography/typography'

export type TagStyles = Partial<Record<string, TextStyle>>

const familyOf = (classes: string) => tw`${classes}`.fontFamily as string

const bold: TextStyle = { fontFamily: familyOf(BASE_CLASSES.primary) }
/** The editions have no slanted fonts. */
const emphasised: TextStyle = { color: colors.typography.primary }
const underlined: TextStyle = { textDecorationLine: 'underline' }
const struck: TextStyle = { textDecorationLine: 'line-through' }
const heading = (fontSize: number): TextStyle => ({ fontFamily: familyOf(BASE_CLASSES.h3), fontSize })

/** What a tag means. A caller's own style of the tag lies over it. */
export const meanings: TagStyles = {
  h1: heading(24),
  h2: heading(20),
  h3: heading(18),
  h4: bold,
  h5: bold,
  h6: bold,
  th: bold,
  b: bold,
  strong: bold,
  i: emphasised,
  em: emphasised,
  u: underlined,
  a: underlined,
  s: struck,
  del: struck,
}

const headingMargins = { margin: 0, marginTop: 10, marginBottom: 5 }

/** The kit's own style of each tag, which a caller replaces as a whole. */
export const defaultTagsStyles: TagStyles = {
  h1: { color: colors.typography.h1, lineHeight: 29, ...headingMargins },
  h2: { color: colors.typography.h2, ...headingMargins },
  h3: { color: colors.typography.h3, ...headingMargins },
  p: { margin: 0, marginTop: 5, marginBottom: 3 },
  ul: { margin: 0, paddingLeft: 20 },
  ol: { margin: 0, paddingLeft: 20 },
  li: { marginBottom: 5, marginLeft: 5 },
  a: { color: colors['accent-secondary'], textDecorationColor: colors['accent-secondary'] },
  blockquote: { margin: 0, marginVertical: 10, padding: 10, backgroundColor: colors.main },
  pre: { margin: 0 },
}

export const defaultBaseStyle: TextStyle = {
  fontFamily: fonts.regular[0],
  fontWeight: '500',
  fontSize: 15,
  lineHeight: 24,
  ...tw`text-typography-body`,
}

/** Each weight is a font family of its own: asked for a weight beside it, a phone would draw another font. */
const withFamilyForWeight = ({ fontWeight, ...style }: TextStyle): TextStyle => {
  const isBold = fontWeight === 'bold' || Number(fontWeight) >= 600
  return isBold ? { ...style, ...bold } : style
}

const BOX = /^(margin|padding|background|border|width|height|min|max|flex|align(Self|Items)|gap)/

/** What shapes an element's box stays with it; the rest goes on to all texts inside. */
export const splitStyle = (style: TextStyle) => {
  const entries = Object.entries(withFamilyForWeight(style))
  return {
    box: Object.fromEntries(entries.filter(([name]) => BOX.test(name))),
    letters: Object.fromEntries(entries.filter(([name]) => !BOX.test(name))) as TextStyle,
  }
}
