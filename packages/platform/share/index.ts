import { Share } from 'react-native'
import type { ShareMessage } from './types'

export const shareMessage: ShareMessage = async message => {
  const { action } = await Share.share({ message })
  return action === Share.sharedAction
}
