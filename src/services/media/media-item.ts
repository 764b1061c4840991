/** A photo or video: picked, on its way, or kept by the service. */
export interface MediaItem {
  /** The service's id; until the upload has ended, the time of picking. */
  id: string | number
  name: string
  url: string
  type: 'photo' | 'video'
  /** It is on its way to the service. */
  isLoading: boolean
  uploadedAt: string
  /** In bytes; 0 when the picker doesn't tell. Only of picked files, as `fileType`. */
  fileSize?: number
  fileType?: string
  /** In seconds; 0 when unknown. */
  duration?: number
}

/** As the service sends it. */
export interface MediaItemBaseResponse {
  id: number
  name: string
  url: string
  uploaded_at: string
  /** Of videos. */
  attributes?: { duration: number }
}

export const isSameMedium = (a: MediaItem, b: Pick<MediaItem, 'id' | 'type'>) =>
  a.type === b.type && String(a.id) === String(b.id)

/** The oldest first. */
export const sortMedia = (media: MediaItem[]) =>
  media.sort((a, b) => Date.parse(a.uploadedAt) - Date.parse(b.uploadedAt))
