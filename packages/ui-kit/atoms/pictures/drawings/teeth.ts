import type { Drawing, Paints } from './drawing'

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

interface Muzzle {
  /** A dog's teeth end in a small curve, a cat's in a point. */
  bluntness: number
  teeth: Tooth[]
  /** What tells the species, on the fur beside the lifted lip. */
  nose: (paints: Paints) => string
}

const dog: Muzzle = {
  bluntness: 4,
  teeth: [
    [17, 29, 14],
    [32, 53, 40],
    [57, 71, 16],
    [74, 92, 22],
    [95, 116, 26],
  ],
  nose: ({ second }) => `<path fill="${second}" d="M8 18C8 7 19 4 30 6c9 2 11 9 4 14-5 3-8 8-15 8S8 25 8 18Z"/>`,
}

const cat: Muzzle = {
  bluntness: 0.5,
  teeth: [
    [18, 26, 10],
    [31, 46, 42],
    [56, 69, 17],
    [73, 89, 29],
    [90, 104, 22],
  ],
  nose: ({ spark, cut }) =>
    `<path fill="${spark}" d="M11 15c1-4 12-5 16-2 3 2 1 5-2 7l-5 4c-4 2-10-4-9-9Z"/>
<path fill="none" stroke="${cut}" stroke-width="2.5" stroke-linecap="round" d="M52 15c18-6 36-8 56-7M54 21c18-3 36-3 54-1"/>`,
}

/** The lip is lifted, as an owner does it to look. */
const liftedLip = ({ teeth, bluntness, nose }: Muzzle, { depth, colour }: (typeof stages)[number]): Drawing => ({
  viewBox: '0 0 120 114',
  draw: paints => `
<path fill="${ENAMEL}" d="M6 24h108v80H6Z"/>
<path fill="${colour}" d="M6 24h108v${GUM_LINE - 26 + depth}c-9 4-16-3-26 0s-16 3-26 0-14 5-25 2-10-6-17-4-10 3-14 0Z"/>
<path fill="${MOUTH}" fill-rule="evenodd" d="M6 24h108v80H6Z${teeth.map(tooth => outline(bluntness, tooth)).join('')}"/>
<path fill="${GUM}" d="M6 24V${GUM_LINE + 2}${teeth.map(gumArch).join('')}H114V24Z"/>
<path fill="${paints.ink}" fill-rule="evenodd" d="M18 0h84a18 18 0 0 1 18 18v78a18 18 0 0 1-18 18H18A18 18 0 0 1 0 96V18A18 18 0 0 1 18 0ZM12 50c0 28 14 48 50 48 32 0 48-16 48-40 0-18-14-29-44-29-34 0-54 7-54 21Z"/>
${nose(paints)}`,
})

export const dogTeeth = stages.map(stage => liftedLip(dog, stage))
export const catTeeth = stages.map(stage => liftedLip(cat, stage))
