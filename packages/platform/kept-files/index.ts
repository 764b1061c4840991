import { Directory, Paths } from 'expo-file-system'
import { HANDED_OVER } from '../share/handed-over'
import type { ForgetFiles } from './types'

/** Where Android's pictures are kept. An iPhone keeps none: plugins/with-unkept-answers.js. */
const PICTURES = 'image_cache'

export const forgetFiles: ForgetFiles = () => {
  for (const folder of [PICTURES, HANDED_OVER].map(name => new Directory(Paths.cache, name)))
    if (folder.exists) folder.delete()
}
