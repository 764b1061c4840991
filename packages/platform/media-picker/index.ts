import { File, Paths } from 'expo-file-system'
import { Platform } from 'react-native'
import { createPicking } from './pick'
import { readFile } from './read-file'
import { shrinkPhoto } from './shrink-photo'
import { PhotosNotAllowedError, type MediaPicker } from './types'

export { PhotosNotAllowedError, type PickedFile } from './types'

const picking = createPicking(1000)

const isPermissionMissing = (error: unknown) => /PERMISSION/.test(String((Object(error) as { code?: unknown }).code))

const discard = (uri: string) => {
  if (!uri.startsWith(Paths.cache.uri)) return // never what is the owner's
  const copy = new File(uri)
  if (copy.exists) copy.delete()
}

export const mediaPicker: MediaPicker = {
  needsCameraPermission: true,
  openCamera: picking.openCamera,
  openLibrary: async kind => {
    try {
      return await picking.openLibrary(kind)
    } catch (error) {
      throw isPermissionMissing(error) ? new PhotosNotAllowedError() : error
    }
  },
  shrinkPhoto: async (photo, longestSidePx) => {
    try {
      return await shrinkPhoto(photo, longestSidePx)
    } catch {
      // Sent as it is, it would tell where it was taken: what can't be written anew counts as no photo.
      return { ...photo, name: '', type: '' }
    } finally {
      discard(photo.uri) // the picker's copy tells that too
    }
  },
  readFile,
  // The phone reads the file itself while it sends the form.
  formPart: ({ uri, name, type }) =>
    Promise.resolve({ uri: Platform.OS === 'ios' ? uri.replace('file://', '') : uri, name, type } as unknown as Blob),
  discard,
}
