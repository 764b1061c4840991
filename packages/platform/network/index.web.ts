import type { OnNetworkReturn } from './types'

export const onNetworkReturn: OnNetworkReturn = listener => {
  addEventListener('online', listener)
  return () => removeEventListener('online', listener)
}
