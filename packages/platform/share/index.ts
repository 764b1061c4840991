import { Directory, File, Paths } from 'expo-file-system'
import { shareAsync } from 'expo-sharing'
import { Platform, Share } from 'react-native'
import { HANDED_OVER } from './handed-over'
import type { ShareFile, ShareMessage } from './types'

export const shareMessage: ShareMessage = async message => {
  const { action, activityType } = await Share.share({ message })
  return { wasShared: action === Share.sharedAction, activityType: activityType ?? undefined }
}

/** Android goes on as soon as the owner has picked an application, which only then begins to read. */
const READING_MS = Platform.OS === 'android' ? 60_000 : 0

/** What the phone's files can't have in their names. */
const forbidden = /[/\\:*?"<>|]/g

export const shareFile: ShareFile = async ({ name, url }) => {
  const folder = new Directory(Paths.cache, HANDED_OVER)
  if (folder.exists) folder.delete() // the application may have ended before it could tidy up
  folder.create()
  const file = new File(folder, name.replace(forbidden, '-'))
  file.write(url.slice(url.indexOf(',') + 1), { encoding: 'base64' })
  try {
    await shareAsync(file.uri)
  } finally {
    setTimeout(() => file.exists && file.delete(), READING_MS)
  }
}
