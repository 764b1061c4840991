/*
 * Checks `blankHeifMetadata` on a photo and on input that it must refuse. It overwrites its buffer
 * in place, so the photo is read twice.
 */
import { readFileSync } from 'node:fs'
import { join } from 'node:path'
import { blankHeifMetadata } from './blank-heif-metadata'

/** A HEIC photo of 64 x 64 pixels, with Exif data and XMP. */
const photo = () => new Uint8Array(readFileSync(join(__dirname, 'photo-with-place.heic')))
const secrets = ['Secretphone', 'GPSLatitude']
/**
 * One byte becomes one character, so an index in the text is also a place in the bytes.
 */
const textOf = (bytes: Uint8Array) => Buffer.from(bytes).toString('latin1')

test('a photo loses its place and its camera, and nothing of its picture', () => {
  const before = photo()
  const after = photo()
  // Without this, a photo that never held them would pass too.
  for (const secret of secrets) expect(textOf(before)).toContain(secret)
  blankHeifMetadata(after.buffer)
  for (const secret of secrets) expect(textOf(after)).not.toContain(secret)

  const endOfPicture = textOf(before).indexOf('II*\0') // there the Exif data begin
  expect(after.subarray(0, endOfPicture)).toEqual(before.subarray(0, endOfPicture))
  expect(after).toHaveLength(before.length)
})

// `slice` copies, so the `buffer` of half a photo ends after 300 bytes.
test.each([
  ['another kind of file', new TextEncoder().encode('II*\0 a scanned picture')],
  ['half a photo', photo().slice(0, 300)],
])('%s fails, and is not taken for clean', (_name, { buffer }) => {
  expect(() => blankHeifMetadata(buffer)).toThrow()
})
