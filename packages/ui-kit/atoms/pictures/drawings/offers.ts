import type { Drawing } from './drawing'

/** Fills the top left corner of an offer's card, under a few words of white text. */
export const cornerOutline = 'M0 0h84c1 20-1 38-8 52-9 19-28 30-50 32-10 1-18 0-26-1Z'

export const cornerBlob: Drawing = {
  viewBox: '0 0 84 84',
  draw: ({ spark }) => `<path fill="${spark}" d="${cornerOutline}"/>`,
}
