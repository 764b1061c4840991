import { sittingCat, sittingDog } from './animals'
import { ground, type Drawing } from './drawing'

/** Two animals before the moon: most owners come here at night. It melts into the dark ground below. */
export const nightScene: Drawing = {
  viewBox: '0 0 390 236',
  draw: ({ ink, second, ground, cut, spark }) => `
<circle cx="195" cy="138" r="138" fill="${second}"/>
<g fill="${cut}"><circle cx="34" cy="44" r="2.5"/><circle cx="370" cy="96" r="2"/><circle cx="346" cy="22" r="3"/><circle cx="16" cy="118" r="2"/></g>
<path fill="${ink}" d="M0 226q195-16 390 0v60H0Z"/>
<g transform="translate(52 66) scale(1.32)">${sittingCat({ fur: ink, cut, spark })}</g>
<g transform="translate(168 54) scale(1.42)">${sittingDog({ fur: cut, ears: ink, muzzle: ground, nose: ink, cut: ink, spark })}</g>`,
}

/** The two on a light ground, in the edition's colours. */
export const dayScene: Drawing = {
  viewBox: '0 0 390 236',
  draw: paints => {
    const { ink, second, cut, spark } = paints
    return `${ground(paints, 'M52 224C8 190 8 136 34 92 66 24 148-6 216 8c78 16 142 54 142 126 0 40-16 70-44 90Z')}
<g transform="translate(52 66) scale(1.32)">${sittingCat({ fur: ink, cut, spark })}</g>
<g transform="translate(172 54) scale(1.42)">${sittingDog({ fur: second, ears: ink, muzzle: cut, nose: ink, cut, spark })}</g>
<path stroke="${ink}" stroke-width="4" stroke-linecap="round" d="M32 223h326"/>`
  },
}

/** A cat's head and a dog's head, told by their ears alone. */
export const shapesScene: Drawing = {
  viewBox: '0 0 390 236',
  draw: ({ second, ground, cut }) => `
<path fill="${ground}" d="M15 28l90 90 90-90v90a90 90 0 0 1-180 0Z"/>
<path fill="${second}" d="M195 118a90 90 0 0 1 180 0Z"/>
<path fill="${cut}" d="M195 118h90a90 90 0 0 1-90 90ZM375 118h-90a90 90 0 0 0 90 90Z"/>`,
}
