/*
 * Holds two animal heads on the same grid of 40, each drawn from three paints. Both are
 * symmetrical about x = 20, so a point moved on one side needs its partner at 40 - x, as the eyes
 * at 15 and 25 show.
 */
import type { Drawing } from './drawing'

export const dogHead: Drawing = {
  viewBox: '0 0 40 40',
  // Head and ears share `ink`, so the strokes in `cut` part them. They come after the head and
  // before the ears, which cover their outer side.
  draw: ({ ink, cut, spark }) => `
<path fill="${ink}" d="M20 6c7 0 11 4.5 11 12v5.5C31 30.5 26 35 20 35S9 30.5 9 23.5V18C9 10.5 13 6 20 6Z"/>
<path fill="none" stroke="${cut}" stroke-width="2.8" d="M9 25.5c1.5-2 2.200-5 2.600-7.5.5-3.5 2.700-6 1.200-10.700M31 25.5c-1.5-2-2.200-5-2.600-7.5-.5-3.5-2.700-6-1.200-10.700"/>
<path fill="${ink}" d="M12.8 7.3C8.5 5.6 4.6 8.6 3.2 14 2 19 2.6 26.7 6 27.3c3.6.6 5-5.3 5.6-9.3.5-3.5 2.7-6 1.2-10.7ZM27.2 7.3c4.3-1.7 8.2 1.3 9.6 6.7C38 19 37.4 26.7 34 27.3c-3.6.6-5-5.3-5.6-9.3-.5-3.5-2.7-6-1.2-10.7Z"/>
<ellipse cx="20" cy="27.5" rx="7.2" ry="6.3" fill="${cut}"/>
<path fill="${ink}" d="M17.3 22.8h5.4c1.5 0 2.2 1.5 1.3 2.6l-2.7 3a1.7 1.7 0 0 1-2.6 0l-2.7-3c-.9-1.1-.2-2.6 1.3-2.6Z"/>
<path fill="${spark}" d="M17.8 30.3h4.4v1.5a2.2 2.2 0 0 1-4.4 0Z"/>
<circle cx="15" cy="18.3" r="1.7" fill="${cut}"/><circle cx="25" cy="18.3" r="1.7" fill="${cut}"/>`,
}

export const catHead: Drawing = {
  viewBox: '0 0 40 40',
  // The whiskers begin at x = 2, outside the head, so on a ground in `cut` only their inner ends
  // show.
  draw: ({ ink, cut, spark }) => `
<path fill="${ink}" d="M4.8 6.8c0-2 2.3-3 3.8-1.7l7 6a20 20 0 0 1 8.8 0l7-6c1.5-1.3 3.8-.3 3.8 1.7V21.5C35.2 30 28.5 35 20 35S4.8 30 4.8 21.5Z"/>
<path fill="${spark}" d="M8 9.5v6.5l5.5-2.8ZM32 9.5v6.5l-5.5-2.8Z"/>
<circle cx="13.5" cy="21.5" r="2" fill="${cut}"/><circle cx="26.5" cy="21.5" r="2" fill="${cut}"/>
<path fill="${cut}" d="M18.2 25.3h3.6c.6 0 .9.7.5 1.1l-1.7 1.7a.8.8 0 0 1-1.2 0l-1.7-1.7c-.4-.4-.1-1.1.5-1.1Z"/>
<path stroke="${cut}" stroke-width="1.2" stroke-linecap="round" d="m2 23.5 6 1M2.5 28.5l5.7-1M38 23.5l-6 1M37.5 28.5l-5.7-1" fill="none"/>`,
}
