/*
 * Builds four pictures of one dog from three half-breadths each. The left half is computed and
 * then mirrored, while head, collar and tail are the same for all, so only the trunk and the legs
 * tell the weights apart.
 */
import type { Drawing, Paints } from './drawing'

/** Half the breadth of the trunk. */
interface Figure {
  ribs: number
  waist: number
  hips: number
}

/** One side of the trunk, from the neck to the tail; the other one is its mirror image about the line x = 72. */
const flank = ({ ribs, waist, hips }: Figure) =>
  `M74 44H60C${72 - ribs} 47 ${72 - ribs} 60 ${72 - ribs} 72S${72 - waist} 90 ${72 - waist} 102 ${72 - hips} 113 ${72 - hips} 123 60 142 72 142H74Z`

/**
 * The legs follow the trunk: with `ribs` 25 its edge is at x = 47, and the front leg starts at 35
 * and turns about that edge.
 */
const half = (figure: Figure, ink: string) => `<g fill="${ink}"><path d="${flank(figure)}"/>
<rect x="${60 - figure.ribs}" y="56" width="22" height="13" rx="6.5" transform="rotate(-32 ${72 - figure.ribs} 62)"/>
<rect x="${60 - figure.hips}" y="122" width="22" height="13" rx="6.5" transform="rotate(28 ${72 - figure.hips} 128)"/></g>`

/** A dog seen from above, as a vet judges its weight. */
const fromAbove = (figure: Figure, details?: (paints: Paints) => string): Drawing => ({
  viewBox: '0 0 160 160',
  // Later shapes cover earlier ones, so `details` must follow both halves. Each half reaches 2
  // past the middle, to x = 74, so that no seam shows.
  draw: paints => {
    const { ink, second, cut, spark } = paints
    return `
<path fill="none" stroke="${ink}" stroke-width="8" stroke-linecap="round" d="M72 138c0 10 5 16 14 17"/>
${half(figure, ink)}<g transform="translate(144 0) scale(-1 1)">${half(figure, ink)}</g>${details?.(paints) ?? ''}
<path fill="none" stroke="${spark}" stroke-width="6" stroke-linecap="round" d="M58 52c9 5 19 5 28 0"/>
<path fill="${ink}" d="M72 4c9 0 12 6 13 13 7 4 11 9 11 16 0 11-11 18-24 18s-24-7-24-18c0-7 4-12 11-16 1-7 4-13 13-13Z"/>
<path fill="${second}" d="M53 20c-10 2-18 13-17 25 1 8 8 8 12 2 4-7 2-18 5-27ZM91 20c10 2 18 13 17 25-1 8-8 8-12 2-4-7-2-18-5-27Z"/>
<ellipse cx="72" cy="9" rx="5" ry="3.8" fill="${cut}"/>`
  },
})

/**
 * Short enough for the thin trunk, whose waist of 13 spans 59 to 85.
 */
const ribCage = ({ cut }: Paints) =>
  `<path fill="none" stroke="${cut}" stroke-width="2.5" stroke-linecap="round" d="M59 68c8 4 18 4 26 0M60 77c8 4 16 4 24 0M62 86c7 3 13 3 20 0"/>`

export const bodyCondition = fromAbove({ ribs: 25, waist: 24, hips: 25 })
export const underweight = fromAbove({ ribs: 21, waist: 13, hips: 18 }, ribCage)
export const healthyWeight = fromAbove({ ribs: 25, waist: 19, hips: 22 })
/**
 * The waist is broader than the ribs here, so the flank bulges where the others narrow.
 */
export const overweight = fromAbove({ ribs: 32, waist: 40, hips: 35 })
