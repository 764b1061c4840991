import { sittingCat, sittingDog } from './animals'
import { ground, type Drawing } from './drawing'

export const sittingPair: Drawing = {
  viewBox: '0 0 270 168',
  draw: paints => {
    const { ink, second, cut, spark } = paints
    return `${ground(paints, 'M38 164C8 142 4 96 24 62 46 22 98 0 150 4c60 6 104 44 104 96 0 30-10 50-28 64Z')}
<g transform="translate(20 44)">${sittingCat({ fur: ink, cut, spark })}</g>
<g transform="translate(118 36) scale(1.08)">${sittingDog({ fur: second, ears: ink, muzzle: cut, nose: ink, cut, spark })}</g>
<path stroke="${ink}" stroke-width="3" stroke-linecap="round" d="M18 163h234"/>`
  },
}
