/*
 * Takes both answers from the browser itself, so `isOffline` works even while nobody listens.
 */
import type { IsOffline, OnNetworkReturn } from './types'

export const isOffline: IsOffline = () => !navigator.onLine

export const onNetworkReturn: OnNetworkReturn = listener => {
  addEventListener('online', listener)
  return () => removeEventListener('online', listener)
}
