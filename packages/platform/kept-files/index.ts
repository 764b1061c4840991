/*
 * Deletes a fixed set of folders from the application's cache. A folder that doesn't exist is
 * passed over, since deleting it would throw.
 */
import { Directory, Paths } from 'expo-file-system'
import { HANDED_OVER } from '../share/handed-over'
import type { ForgetFiles } from './types'

const folders = [
  'image_cache', // Android's pictures; an iPhone keeps none: plugins/with-unkept-answers.js
  'ImagePicker',
  'ImageManipulator',
  HANDED_OVER,
]

export const forgetFiles: ForgetFiles = () => {
  for (const folder of folders.map(name => new Directory(Paths.cache, name))) if (folder.exists) folder.delete()
}
