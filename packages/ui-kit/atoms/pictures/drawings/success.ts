import { ground, type Drawing } from './drawing'

export const success: Drawing = {
  viewBox: '0 0 64 64',
  draw: paints => `${ground(paints, 'M32 0a32 32 0 1 1 0 64 32 32 0 0 1 0-64Z')}
<path d="M20 33l8.5 8.5L45 25" fill="none" stroke="${paints.second}" stroke-width="5" stroke-linecap="round" stroke-linejoin="round"/>`,
}
