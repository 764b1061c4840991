/*
 * Decides whether a chosen photo or video may be uploaded, and names the reason if not. Items are
 * sorted by MIME type or, failing that, by file ending; photos are then held to a size and videos
 * to a length.
 */
import type { MediaItem } from './media-item'

export const UPLOAD_PHOTO_MAX_FILE_SIZE = 10 * 1024 * 1024
/** The camera stops here. */
export const MAX_VIDEO_DURATION = 20
/** A recording may run on for a moment. */
const LONGEST_VIDEO_SECONDS = MAX_VIDEO_DURATION + 1

type Named = Pick<MediaItem, 'name' | 'fileType'>

export const isValidPhotoType = ({ name, fileType = '' }: Named) =>
  ['image/jpeg', 'image/jpg', 'image/png', 'image/tiff'].includes(fileType) || /\.(heic|HEIC|tiff?)$/.test(name)

export const isValidVideoType = ({ name, fileType = '' }: Named) =>
  ['video/mp4', 'video/mov'].includes(fileType) || /\.(mp4|mov)$/i.test(name)

/**
 * The limit itself still passes, while a size of 0 or a missing one fails.
 */
const isPhotoSizeValid = ({ fileSize = 0 }: MediaItem) => fileSize > 0 && fileSize <= UPLOAD_PHOTO_MAX_FILE_SIZE

/** Where the length is unknown, the service decides. */
const isVideoLengthValid = ({ duration = 0 }: MediaItem) => duration <= LONGEST_VIDEO_SECONDS

export type MediaErrorType = 'PHOTO_TOO_LARGE' | 'VIDEO_TOO_LONG' | 'INVALID_FILE_TYPE'

/**
 * The limits are checked before the type is accepted: with line order reversed, a photo of 11 MB
 * would already count as valid by its type.
 */
export const validateMedia = (item: MediaItem): { isValid: true } | { isValid: false; errorType: MediaErrorType } => {
  if (isValidPhotoType(item) && !isPhotoSizeValid(item)) return { isValid: false, errorType: 'PHOTO_TOO_LARGE' }
  if (isValidVideoType(item) && !isVideoLengthValid(item)) return { isValid: false, errorType: 'VIDEO_TOO_LONG' }
  if (isValidPhotoType(item) || isValidVideoType(item)) return { isValid: true }
  return { isValid: false, errorType: 'INVALID_FILE_TYPE' }
}
