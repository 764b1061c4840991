/*
 * Opens the camera or the library through expo-image-picker and turns what comes back into
 * `PickedFile` records. `createPicking` fixes the unit of a video's duration once, and both
 * openers pass their result through the same conversion, so callers get seconds and no null
 * fields.
 */
import {
  launchCameraAsync,
  launchImageLibraryAsync,
  type ImagePickerAsset,
  type ImagePickerResult,
  type MediaType,
} from 'expo-image-picker'
import type { PickedFile } from './types'

const mediaTypes: Record<'photo' | 'video' | 'mixed', MediaType[]> = {
  photo: ['images'],
  video: ['videos'],
  mixed: ['images', 'videos'],
}

/** @param durationUnitsPerSecond phones count a video's milliseconds, browsers its seconds */
export const createPicking = (durationUnitsPerSecond: number) => {
  // With 1000 units a second, a duration of 4500 becomes 4.5; null, undefined and NaN become 0.
  const asFile = ({ uri, fileName, mimeType, fileSize, duration }: ImagePickerAsset): PickedFile => ({
    uri,
    name: fileName ?? '',
    type: mimeType ?? '',
    sizeBytes: fileSize ?? 0,
    // A browser may not know the length of what it has recorded itself.
    durationSeconds: Number.isFinite(duration) ? Number(duration) / durationUnitsPerSecond : 0,
  })
  // A cancelled pick has null for its assets, which becomes an empty list.
  const asFiles = ({ assets }: ImagePickerResult) => (assets ?? []).map(asFile)

  return {
    openCamera: async (kind: 'photo' | 'video', longestSeconds: number) =>
      asFiles(await launchCameraAsync({ mediaTypes: mediaTypes[kind], videoMaxDuration: longestSeconds })),
    openLibrary: async (kind: 'photo' | 'video' | 'mixed') =>
      asFiles(await launchImageLibraryAsync({ mediaTypes: mediaTypes[kind], selectionLimit: 1 })),
  }
}
