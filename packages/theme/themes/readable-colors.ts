import type { Palette } from '../palettes/quilmar'

/** Palette colours that are a little too pale for small letters, each with the shade in which everybody can read them. */
const readableShades: Partial<Record<string, string>> = {
  'rgba(17, 15, 14, 0.54)': 'rgba(17, 15, 14, 0.6)',
  '#E73800': '#D63400',
}

/** The colours of texts, and of what white texts stand on. Icons, lines and pictures keep the palette's own. */
export const readableColors = (palette: Palette) => {
  const textColor = JSON.parse(
    JSON.stringify(palette),
    (_name, value: string) => readableShades[value] ?? value,
  ) as Palette
  const { warning, btn } = textColor
  return { textColor, backgroundColor: { warning, btn } }
}
