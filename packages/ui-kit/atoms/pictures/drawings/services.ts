import { attentiveDog, sittingCat, sittingDog } from './animals'
import { ground, type Drawing } from './drawing'
import { vet } from './vet'

const blob = 'M22 206C-4 168 4 104 40 66 76 28 140 14 184 40c44 28 62 106 34 166Z'
const bone = (colour: string, place: string) =>
  `<g transform="${place}" fill="${colour}"><path d="M-9-3.5H9v7H-9Z"/><circle cx="-10" cy="-4" r="4.5"/><circle cx="-10" cy="4" r="4.5"/><circle cx="10" cy="-4" r="4.5"/><circle cx="10" cy="4" r="4.5"/></g>`
const floor = (colour: string) => `<path stroke="${colour}" stroke-width="3" stroke-linecap="round" d="M14 206h212"/>`

/** A vet on a telephone, and a dog that looks up to see who talks. */
export const videoConsultation: Drawing = {
  viewBox: '0 0 240 240',
  draw: paints => {
    const { ink, second, cut, spark } = paints
    return `${ground(paints, blob)}
<rect x="118" y="52" width="100" height="154" rx="15" fill="${ink}"/>
<rect x="126" y="60" width="84" height="138" rx="8" fill="${cut}"/><rect x="126" y="60" width="84" height="138" rx="8" fill="${paints.ground}"/>
<g transform="translate(118 103)">${vet(paints)}</g>
<rect x="156" y="66" width="24" height="5" rx="2.5" fill="${ink}"/>
<g transform="translate(12 90) scale(.98)">${attentiveDog({ fur: second, ears: ink, muzzle: cut, nose: ink, cut, spark })}</g>${floor(ink)}`
  },
}

/** A treat in the owner's hand has all of the dog's attention. */
export const behaviourConsultation: Drawing = {
  viewBox: '0 0 240 240',
  draw: paints => {
    const { ink, second, cut, spark } = paints
    return `${ground(paints, blob)}
${bone(spark, 'translate(148 82) rotate(62)')}
<g transform="translate(-5 11)"><path fill="${second}" d="M228 17l-36 24 14 25 32-18Z"/>
<path fill="${cut}" d="M197 42c-10-1-24 3-33 10-4 3-1 9 4 8l10-2-13 9c-4 3-1 9 4 8l20-5c10-2 17-6 20-11Z"/></g>
<g transform="translate(16 74) scale(1.12)">${attentiveDog({ fur: ink, ears: second, muzzle: cut, nose: second, cut, spark })}</g>${floor(ink)}`
  },
}

/** A cat guards its medicine. */
export const prescription: Drawing = {
  viewBox: '0 0 240 240',
  draw: paints => {
    const { ink, second, cut, spark } = paints
    return `${ground(paints, blob)}
<g transform="rotate(6 180 110)"><path fill="${cut}" d="M146 66h62a4 4 0 0 1 4 4v86h-70V70a4 4 0 0 1 4-4Z"/>
<path stroke="${ink}" stroke-width="4" stroke-linecap="round" d="M154 82h24M154 96h44M154 108h36"/></g>
<rect x="140" y="134" width="60" height="72" rx="9" fill="${second}"/><rect x="134" y="120" width="72" height="20" rx="6" fill="${ink}"/>
<rect x="140" y="154" width="60" height="34" fill="${cut}"/>
<path fill="${spark}" d="M166 160h8v7h7v8h-7v7h-8v-7h-7v-8h7Z"/>
<g transform="translate(14 58) scale(1.25)">${sittingCat({ fur: ink, cut, spark })}</g>${floor(ink)}`
  },
}

/** Dinner: a scoop of food, a bowl, and somebody who can hardly wait. */
export const nutrition: Drawing = {
  viewBox: '0 0 240 240',
  draw: paints => {
    const { ink, second, cut, spark } = paints
    return `${ground(paints, blob)}
<g transform="translate(18 50) scale(1.31)">${sittingDog({ fur: second, ears: ink, muzzle: cut, nose: ink, cut, spark })}</g>
<g transform="rotate(-24 186 72)"><path fill="${ink}" d="M160 58h44a4 4 0 0 1 4 4l-3 20a12 12 0 0 1-12 10h-22a12 12 0 0 1-12-10l-3-20a4 4 0 0 1 4-4Z"/><path stroke="${ink}" stroke-width="9" stroke-linecap="round" d="M206 66h26"/></g>
<g fill="${spark}"><circle cx="164" cy="108" r="5"/><circle cx="176" cy="122" r="5"/><circle cx="160" cy="130" r="5"/><path d="M136 164c6-14 20-18 34-18s28 4 34 18Z"/></g>
<path fill="${ink}" d="M122 162h96a4 4 0 0 1 4 5l-8 33a8 8 0 0 1-8 6h-72a8 8 0 0 1-8-6l-8-33a4 4 0 0 1 4-5Z"/>
${bone(cut, 'translate(170 184)')}${floor(ink)}`
  },
}
