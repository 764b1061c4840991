import { mediaPicker } from '~/packages/platform/media-picker'
import type { MediaItem } from './media-item'

type Picked = Pick<MediaItem, 'name' | 'url' | 'fileType'>

export const createPhotoFormData = async ({ name, url, fileType = '' }: Picked) => {
  const form = new FormData()
  form.append('image', await mediaPicker.formPart({ uri: url, name, type: fileType }))
  return form
}
