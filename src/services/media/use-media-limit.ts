/*
 * Compares the number of photos and videos in the list with the maximum for each type.
 */
import type { MediaItem } from './media-item'

const MAX_MEDIA = { photo: 6, video: 1 }

interface Limits {
  mediaList: MediaItem[]
  maximum?: { photo: number; video: number }
}

/** How many an appointment can hold; those on their way count. */
export const useMediaLimit = ({ mediaList, maximum = MAX_MEDIA }: Limits) => {
  // The list may hold more than the maximum, so 7 photos of 6 count as reached too.
  const isReached = (type: MediaItem['type']) => mediaList.filter(item => item.type === type).length >= maximum[type]
  const isPhotoLimitReached = isReached('photo')
  const isVideoLimitReached = isReached('video')
  // With 6 photos and no video, a video can still be added.
  return { isPhotoLimitReached, isVideoLimitReached, isMediaLimitReached: isPhotoLimitReached && isVideoLimitReached }
}
