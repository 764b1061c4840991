import { ground, type Drawing } from './drawing'
import { catHead, dogHead } from './heads'

// Inside a mouth the colours are the same in every edition.
const GUM = '#F0A09A'
const MOUTH = '#6B2737'
const ENAMEL = '#FFFFFF'

/** How far tartar reaches down from the gum, and how dark it has become. */
const stages = [
  { depth: 0, colour: 'none' },
  { depth: 10, colour: '#F5DE93' },
  { depth: 17, colour: '#DFB152' },
  { depth: 25, colour: '#A8742C' },
]

/** Upper teeth from the side: where each begins and ends, and how long it is. */
type Tooth = [left: number, right: number, length: number]

const GUM_LINE = 46

const outline = (bluntness: number, [left, right, length]: Tooth) => {
  const tip = left + (right - left) * 0.6 // teeth lean back
  const end = GUM_LINE + length
  const side = GUM_LINE + length * 0.55
  return `M${left} 30H${right}V${GUM_LINE}C${right} ${side} ${tip + bluntness} ${end} ${tip} ${end}S${left} ${side} ${left} ${GUM_LINE}Z`
}

const gumArch = ([left, right]: Tooth) => `H${left}q${(right - left) / 2}-11 ${right - left} 0`

interface Mouth {
  /** A dog's teeth end in a small curve, a cat's in a point. */
  bluntness: number
  teeth: Tooth[]
  /** Whose teeth these are. */
  head: Drawing
}

const dog: Mouth = {
  bluntness: 4,
  teeth: [
    [15, 28, 15],
    [31, 53, 42],
    [57, 72, 17],
    [75, 94, 23],
    [97, 118, 27],
  ],
  head: dogHead,
}

const cat: Mouth = {
  bluntness: 0.5,
  teeth: [
    [17, 26, 11],
    [31, 47, 44],
    [57, 71, 18],
    [75, 92, 30],
    [94, 109, 23],
  ],
  head: catHead,
}

/** The lip is lifted, as an owner does it to look. */
const liftedLip = ({ teeth, bluntness, head }: Mouth, { depth, colour }: (typeof stages)[number]): Drawing => ({
  viewBox: '0 0 120 114',
  draw: paints => `
<g transform="translate(0 -8)">
<path fill="${ENAMEL}" d="M4 16h112v94H4Z"/>
<path fill="${colour}" d="M4 24h112v${GUM_LINE - 26 + depth}c-9 4-16-3-26 0s-16 3-26 0-14 5-25 2-10-6-17-4-10 3-18 0Z"/>
<path fill="${MOUTH}" fill-rule="evenodd" d="M4 16h112v94H4Z${teeth.map(tooth => outline(bluntness, tooth)).join('')}"/>
<path fill="${GUM}" d="M4 16V${GUM_LINE + 2}${teeth.map(gumArch).join('')}H116V16Z"/></g>
<path fill="${paints.ink}" fill-rule="evenodd" d="M18 0h84a18 18 0 0 1 18 18v78a18 18 0 0 1-18 18H18A18 18 0 0 1 0 96V18A18 18 0 0 1 18 0ZM7 38c0 30 20 57 53 57s53-27 53-57c0-16-20-24-53-24S7 22 7 38Z"/>
<circle cx="98" cy="92" r="22" fill="${paints.cut}"/>${ground(paints, 'M98 70a22 22 0 1 1 0 44 22 22 0 0 1 0-44Z')}<g transform="translate(82 76) scale(.8)">${head.draw(paints)}</g>`,
})

export const dogTeeth = stages.map(stage => liftedLip(dog, stage))
export const catTeeth = stages.map(stage => liftedLip(cat, stage))
