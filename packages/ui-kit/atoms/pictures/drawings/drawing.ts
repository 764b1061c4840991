import type { colors } from '~/packages/theme'

/** The five paints of every illustration. */
export interface Paints {
  /** The main animal. */
  ink: string
  /** The second animal, or what the picture is about. */
  second: string
  /** One soft shape behind. May be translucent: see `ground`. */
  ground: string
  /** Eyes, muzzles, gaps between shapes of one colour. */
  cut: string
  /** One small warm spot. */
  spark: string
}

export const paintsOf = (palette: typeof colors): Paints => ({
  ink: palette.dark,
  second: palette.accent,
  ground: palette['attention-solid'],
  cut: palette.light,
  spark: palette.contentCardBadge.orange,
})

/** Shapes as they stand inside an SVG file. They import nothing, so that scripts can make files of them too. */
export interface Drawing {
  viewBox: string
  draw: (paints: Paints) => string
}

/** A shape in the soft colour, which some editions lay over the light one. A drawing in one colour has none. */
export const ground = ({ ground, cut }: Paints, outline: string) =>
  ground === 'none' ? '' : `<path fill="${cut}" d="${outline}"/><path fill="${ground}" d="${outline}"/>`
