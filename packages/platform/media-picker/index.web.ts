import { createPicking } from './pick'
import { readFile } from './read-file'
import { shrinkPhoto } from './shrink-photo'
import type { MediaPicker, PickedFile } from './types'

export { PhotosNotAllowedError, type PickedFile } from './types'

const picking = createPicking(1)

/** A browser's owner can pick any file. What is neither a photo nor a video comes back without a type. */
const orUnknown = (picked: Promise<PickedFile[]>) =>
  picked.catch((): PickedFile[] => [{ uri: '', name: '', type: '', sizeBytes: 0, durationSeconds: 0 }])

export const mediaPicker: MediaPicker = {
  needsCameraPermission: false,
  openCamera: (kind, longestSeconds) => orUnknown(picking.openCamera(kind, longestSeconds)),
  openLibrary: kind => orUnknown(picking.openLibrary(kind)),
  // Some kinds, such as HEIC, only the vet's computer may be able to show.
  shrinkPhoto: (photo, longestSidePx) => shrinkPhoto(photo, longestSidePx).catch(() => photo),
  readFile,
  formPart: async ({ uri, name, type }) => new File([await readFile(uri)], name, { type }),
  discard: uri => URL.revokeObjectURL(uri),
}
