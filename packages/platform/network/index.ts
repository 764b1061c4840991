import { addEventListener, configure } from '@react-native-community/netinfo'
import type { IsOffline, OnNetworkReturn } from './types'

// Being connected is enough to try again; no outside address is asked every few seconds.
configure({ reachabilityShouldRun: () => false })

let isConnectedNow = true

export const isOffline: IsOffline = () => !isConnectedNow

/** The store listens for as long as the application runs, so that `isOffline` always knows. */
export const onNetworkReturn: OnNetworkReturn = listener => {
  let wasConnected = true
  return addEventListener(({ isConnected }) => {
    if (isConnected === null) return
    isConnectedNow = isConnected
    if (isConnected && !wasConnected) listener()
    wasConnected = isConnected
  })
}
