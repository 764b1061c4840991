import type { Drawing } from './drawing'
import { pawHole } from './paw'

/** A patient's card. */
export const treatmentCard: Drawing = {
  viewBox: '0 0 40 40',
  draw: ({ ink, cut, spark }) => `
<rect x="3" y="8" width="34" height="25" rx="4" fill="${ink}"/>
<path fill="${cut}" transform="translate(1.5 6.5) scale(.27)" d="${pawHole}"/>
<path fill="${spark}" d="M27 14h3v3h3v3h-3v3h-3v-3h-3v-3h3Z"/>
<path stroke="${cut}" stroke-width="2" stroke-linecap="round" d="M25 28h7"/>`,
}
