/*
 * Encodes a photo anew as JPEG or PNG, and scales it down if it is too large. It is rendered once
 * untouched to learn its size, perhaps a second time smaller, then saved and read back to count
 * its bytes.
 */
import { ImageManipulator, SaveFormat } from 'expo-image-manipulator'
import { readFile } from './read-file'
import type { MediaPicker } from './types'

const jpeg = { format: SaveFormat.JPEG, type: 'image/jpeg', ending: '.jpg' }
/** What is transparent would turn black. */
const png = { format: SaveFormat.PNG, type: 'image/png', ending: '.png' }

/** Written anew, a photo keeps nothing but its picture. */
export const shrinkPhoto: MediaPicker['shrinkPhoto'] = async (photo, longestSidePx) => {
  const { format, type, ending } = photo.type === png.type ? png : jpeg
  const editing = ImageManipulator.manipulate(photo.uri)
  let picture = await editing.renderAsync()
  const { width, height } = picture
  // Only the longer side is given and the other follows in proportion: with a limit of 2000, 4000
  // × 3000 becomes 2000 × 1500. A smaller photo isn't enlarged.
  if (Math.max(width, height) > longestSidePx)
    picture = await editing.resize(width > height ? { width: longestSidePx } : { height: longestSidePx }).renderAsync()

  const { uri } = await picture.saveAsync({ format, compress: 0.85 })
  const { size: sizeBytes } = await readFile(uri)
  // "IMG_1.HEIC" becomes "IMG_1.jpg", so that name and type agree.
  return { ...photo, uri, type, sizeBytes, name: photo.name.replace(/\.\w+$/, '') + ending }
}
