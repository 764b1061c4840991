import { addEventListener, configure } from '@react-native-community/netinfo'
import type { OnNetworkReturn } from './types'

// Being connected is enough to try again; no outside address is asked every few seconds.
configure({ reachabilityShouldRun: () => false })

export const onNetworkReturn: OnNetworkReturn = listener => {
  let wasConnected = true
  return addEventListener(({ isConnected }) => {
    if (isConnected === null) return
    if (isConnected && !wasConnected) listener()
    wasConnected = isConnected
  })
}
