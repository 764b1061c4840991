import { Directory, Paths } from 'expo-file-system'
import type { ForgetPictures } from './types'

/** Where Android's pictures are kept. An iPhone keeps none: plugins/with-unkept-answers.js. */
const kept = () => new Directory(Paths.cache, 'image_cache')

export const forgetPictures: ForgetPictures = () => {
  const pictures = kept()
  if (pictures.exists) pictures.delete()
}
