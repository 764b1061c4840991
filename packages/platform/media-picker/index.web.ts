import { blankHeifMetadata } from './blank-heif-metadata'
import { createPicking } from './pick'
import { readFile } from './read-file'
import { shrinkPhoto } from './shrink-photo'
import type { MediaPicker, PickedFile } from './types'

export { PhotosNotAllowedError, type PickedFile } from './types'

const picking = createPicking(1)

/** A browser's owner can pick any file. What is neither a photo nor a video comes back without a type. */
const orUnknown = (picked: Promise<PickedFile[]>) =>
  picked.catch((): PickedFile[] => [{ uri: '', name: '', type: '', sizeBytes: 0, durationSeconds: 0 }])

/** Few browsers can draw an iPhone's HEIC. It is sent as it is, without what it tells besides its picture. */
const withoutMetadata = async (photo: PickedFile): Promise<PickedFile> => {
  const file = await new Response(await readFile(photo.uri)).arrayBuffer()
  blankHeifMetadata(file)
  return { ...photo, uri: URL.createObjectURL(new Blob([file], { type: photo.type })) }
}

export const mediaPicker: MediaPicker = {
  needsCameraPermission: false,
  openCamera: (kind, longestSeconds) => orUnknown(picking.openCamera(kind, longestSeconds)),
  openLibrary: kind => orUnknown(picking.openLibrary(kind)),
  // What would tell where it was taken counts as no photo.
  shrinkPhoto: (photo, longestSidePx) =>
    shrinkPhoto(photo, longestSidePx)
      .catch(() => withoutMetadata(photo))
      .catch(() => ({ ...photo, name: '', type: '' })),
  readFile,
  formPart: async ({ uri, name, type }) => new File([await readFile(uri)], name, { type }),
  discard: uri => URL.revokeObjectURL(uri),
}
