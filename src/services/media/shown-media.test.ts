/*
 * Gives `shownMedia` small hand-made lists and compares the ids it returns, order included. Times
 * are single digits, so a row shows at once whether a list was asked for before or after an item
 * arrived.
 */
import type { MediaItem } from './media-item'
import { shownMedia, type AddedMedium } from './shown-media'

/**
 * The last digit of the id becomes the second of `uploadedAt`, so `photo(1)` is older than
 * `photo(2)`.
 */
const photo = (id: string | number, details: Partial<AddedMedium> = {}): AddedMedium => ({
  id,
  name: '',
  url: `file:///${id}`,
  type: 'photo',
  isLoading: false,
  uploadedAt: `2025-03-01T10:00:0${String(id).slice(-1)}Z`,
  ...details,
})

/**
 * An empty list still counts as an answer; only a missing `media` holds the photos back.
 */
const videos = { media: [], askedAt: 0 }
const listed = (askedAt: number, ...media: MediaItem[]) => ({ photos: { media, askedAt }, videos })

// Photo 3 arrives at 6: a list asked for at 5 can't know of it, so it stays, but one asked for at
// 9 without it makes it go.
test.each<[string, Parameters<typeof shownMedia>[0], (string | number)[]]>([
  ['oldest first', { ...listed(1, photo(2), photo(1)), added: [], removed: [] }, [1, 2]],
  [
    'nothing of the service before both lists are there',
    { photos: { media: [photo(1)], askedAt: 1 }, videos: { askedAt: 0 }, added: [photo('9')], removed: [] },
    ['9'],
  ],
  [
    'a list keeps what is on its way, and what arrived since it was asked for',
    { ...listed(5, photo(1)), added: [photo('8', { isLoading: true }), photo(3, { arrivedAt: 6 })], removed: [] },
    [1, '8', 3],
  ],
  ['nothing twice', { ...listed(9, photo(1), photo(3)), added: [photo(3, { arrivedAt: 6 })], removed: [] }, [1, 3]],
  [
    'what was removed elsewhere after it had arrived',
    { ...listed(9, photo(1)), added: [photo(3, { arrivedAt: 6 })], removed: [] },
    [1],
  ],
  [
    'an old list does not bring back what was removed, nor take a video of the same number away',
    {
      photos: { media: [photo(1)], askedAt: 1 },
      videos: { media: [photo(1, { type: 'video' })], askedAt: 1 },
      added: [],
      removed: [{ id: 1, type: 'photo' }],
    },
    [1],
  ],
])('shown: %s', (_name, known, ids) => {
  // Only ids are compared, so the 1 left in the last row is the video.
  expect(shownMedia(known).map(({ id }) => id)).toEqual(ids)
})
