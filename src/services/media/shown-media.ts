import { isSameMedium, sortMedia, type MediaItem } from './media-item'

/** What was added here. */
export interface AddedMedium extends MediaItem {
  /** When its upload ended. */
  arrivedAt?: number
}

export interface MediaListing {
  /** Undefined until the service has answered. */
  media?: MediaItem[]
  /** When it was asked for. A running or failed request counts as never. */
  askedAt: number
}

interface Known {
  photos: MediaListing
  videos: MediaListing
  added: AddedMedium[]
  removed: Pick<MediaItem, 'id' | 'type'>[]
}

/**
 * What the service lists, and behind it what was added here. A list that was asked for before an upload or a removal had
 * ended doesn't know of it.
 */
export const shownMedia = ({ photos, videos, added, removed }: Known): MediaItem[] => {
  const listed = photos.media && videos.media ? sortMedia([...photos.media, ...videos.media]) : []
  const isIn = (media: Pick<MediaItem, 'id' | 'type'>[]) => (item: MediaItem) =>
    media.some(other => isSameMedium(item, other))

  const isStillThere = (item: AddedMedium) =>
    !item.arrivedAt || item.arrivedAt >= (item.type === 'photo' ? photos : videos).askedAt || isIn(listed)(item)

  return [...listed.filter(item => !isIn(added)(item)), ...added.filter(isStillThere)].filter(
    item => !isIn(removed)(item),
  )
}
