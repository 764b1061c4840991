import { sittingCat } from './animals'
import { ground, type Drawing } from './drawing'

/** A cat that has nothing to complain of. */
export const contentCat: Drawing = {
  viewBox: '0 0 80 80',
  draw: paints => {
    const { ink, cut, spark } = paints
    return `${ground(paints, 'M14 76C2 62 0 42 8 26 18 6 42-2 60 6c18 9 24 42 6 70Z')}
<g transform="translate(10 8) scale(.58)">${sittingCat({ fur: ink, cut, spark })}</g>
<path stroke="${ink}" stroke-width="1.6" stroke-linecap="round" d="M6 76.5h68"/>`
  },
}
