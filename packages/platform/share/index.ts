import { Share } from 'react-native'
import type { ShareMessage } from './types'

export const shareMessage: ShareMessage = async message => {
  const { action, activityType } = await Share.share({ message })
  return { wasShared: action === Share.sharedAction, activityType: activityType ?? undefined }
}
