import { useRoute } from '@react-navigation/native'
import { useCallback } from 'react'
import { getRootState } from './root-navigation'

/** Does something after a while, unless the screen has left the stack by then. */
export const useLater = () => {
  const { key } = useRoute()
  return useCallback(
    (delayMs: number, action: () => void) => {
      setTimeout(() => {
        if (getRootState()?.routes.some(route => route.key === key)) action()
      }, delayMs)
    },
    [key],
  )
}
