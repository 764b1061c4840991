/*
 * Takes picked files through `formatAssets` and `validateMedia` and expects either the item's type
 * or the reason for its refusal, then checks how durations are written.
 */
import type { PickedFile } from '~/packages/platform/media-picker'
import { formatDuration } from './format-duration'
import { formatAssets } from './use-media-handler'
import { validateMedia } from './validate-media'

const MiB = 1024 * 1024

// The limits are tried on both sides: 10 MiB passes and one byte more doesn't, 21 seconds pass and
// 21.1 don't. An unknown size of 0 refuses a photo, whereas an unknown duration lets a video
// through.
test.each<[Partial<PickedFile>, string]>([
  [{ type: 'image/jpeg', sizeBytes: 10 * MiB }, 'photo'],
  [{ type: 'image/jpeg', sizeBytes: 10 * MiB + 1 }, 'PHOTO_TOO_LARGE'],
  [{ type: 'image/png', sizeBytes: 0 }, 'PHOTO_TOO_LARGE'],
  [{ name: 'IMG_1.HEIC', type: 'image/heic' }, 'photo'],
  [{ name: 'photo.heif', type: 'image/heif' }, 'INVALID_FILE_TYPE'],
  [{ name: 'scan.TIFF' }, 'INVALID_FILE_TYPE'],
  [{ name: 'cat.gif', type: 'image/gif' }, 'INVALID_FILE_TYPE'],
  [{ name: 'clip.MOV', type: 'video/quicktime', durationSeconds: 21 }, 'video'],
  [{ type: 'video/mp4', durationSeconds: 21.1 }, 'VIDEO_TOO_LONG'],
  [{ type: 'video/mp4' }, 'video'],
])('picked: %j is %s', (file, expected) => {
  // `file` is spread last, so a row names only what differs from these defaults.
  const [item] = formatAssets([{ uri: 'file:///1', name: '', type: '', sizeBytes: 1, durationSeconds: 0, ...file }])
  const result = validateMedia(item!)
  expect(result.isValid ? item!.type : result.errorType).toBe(expected)
})

test.each([
  [5, '00:05'],
  [9.5, '00:10'],
  [59.6, '01:00'],
  [65, '01:05'],
])('%s seconds read %s', (seconds, text) => expect(formatDuration(seconds)).toBe(text))
