import type { Drawing, Paints } from './drawing'

/** Head and shoulders of a vet, 100 wide and 96 high: no face but two dots, so that anybody may be meant. */
export const vet = ({ ink, second, cut, spark }: Paints) => `
<path fill="${second}" d="M36 62C18 65 9 76 8 96h84c-1-20-10-31-28-34Z"/>
<path fill="${cut}" d="M41 48h18v13l-9 15-9-15Z"/>
<path fill="none" stroke="${ink}" stroke-width="3.2" stroke-linecap="round" d="M34 62.5c-2 13 3 22 13 24M66 62.5c2 8 2 13 .5 18"/>
<circle cx="66" cy="85" r="4.5" fill="${spark}"/>
<path fill="${cut}" d="M29 22h42v16a21 21 0 0 1-42 0Z"/>
<path fill="${ink}" d="M50 6c17 0 25 10 25 24 0 6-1 10-4 12-1-9-5-15-11-18-8 6-20 8-30 7-1 4-1 7-1 11-3-2-4-6-4-12C25 16 33 6 50 6Z"/>
<circle cx="42" cy="40" r="2.3" fill="${ink}"/><circle cx="58" cy="40" r="2.3" fill="${ink}"/>`

/** The same at the size of a letter. */
export const vetAvatar: Drawing = {
  viewBox: '0 0 32 32',
  draw: ({ ink, cut }) => `<path fill="${ink}" d="M16 0a16 16 0 1 1 0 32 16 16 0 0 1 0-32Z"/>
<circle cx="16" cy="12" r="5.5" fill="${cut}"/>
<path fill="${cut}" d="M5.5 27.5C6.5 22 10 19.5 13 19.2L16 23l3-3.8c3 .3 6.5 2.8 7.5 8.3a16 16 0 0 1-21 0Z"/>`,
}
