import type { Drawing } from './drawing'

// The result of a check tells the colour, and the ground may be dark or light: so all of it is one colour, and details
// are holes.

/** The needle is drawn over it by code and turns about the hub: 45 % from the left, 67 % from the top. */
export const dial: Drawing = {
  viewBox: '0 0 160 160',
  draw: ({ ink }) =>
    `<path d="M13.3 129.2a62.5 62.5 0 1 1 117.4 0" fill="none" stroke="${ink}" stroke-width="17.6" stroke-linecap="round"/><circle cx="72" cy="107.8" r="10" fill="${ink}"/>`,
}

const toothOutline =
  'M72 31C61 22 47 17 34 23 15 32 13 54 19 74c4 14 6 24 8 40 2 17 6 30 15 30 11 0 11-15 14-30 2-10 7-17 16-17s14 7 16 17c3 15 3 30 14 30 9 0 13-13 15-30 2-16 4-26 8-40 6-20 4-42-15-51-13-6-27-1-38 8Z'
const tickOutline = 'M45.3 66.7l20.3 20.3 36.7-36.7a6.7 6.7 0 0 0-9.5-9.5L65.6 68 54.8 57.2a6.7 6.7 0 0 0-9.5 9.5Z'

const tooth = (outline: string): Drawing => ({
  viewBox: '0 0 160 160',
  draw: ({ ink }) => `<path fill="${ink}" fill-rule="evenodd" d="${outline}"/>`,
})

export const bigTooth = tooth(toothOutline)
export const bigToothWithCheck = tooth(toothOutline + tickOutline)

/** A scale that a pet steps on, on the grid of the icon collection. */
export const scaleOutline =
  'M56 32h144a32 32 0 0 1 32 32v128a32 32 0 0 1-32 32H56a32 32 0 0 1-32-32V64a32 32 0 0 1 32-32ZM128 56c-36 0-64 20-74 48-2 6 2 12 9 12h46l31-36a8 8 0 0 1 12.2 10.4L130 116h63c7 0 11-6 9-12-10-28-38-48-74-48Z'

/** The same in lines as wide as the collection's. */
export const scaleLines =
  'M56 32h144a32 32 0 0 1 32 32v128a32 32 0 0 1-32 32H56a32 32 0 0 1-32-32V64a32 32 0 0 1 32-32Zm0 16a16 16 0 0 0-16 16v128a16 16 0 0 0 16 16h144a16 16 0 0 0 16-16V64a16 16 0 0 0-16-16ZM56 140a72 72 0 0 1 144 0 8 8 0 0 1-8 8H64a8 8 0 0 1-8-8Zm16.600-8h110.800a56 56 0 0 0-110.800 0Zm49 3.200 21-28a8 8 0 0 1 12.800 9.600L134.400 144.800Z'
