import { useRoute } from '@react-navigation/native'
import { useCallback } from 'react'
import { getRootState } from './root-navigation'

/** Tells whether the screen is still in the stack, on top or below others. */
export const useIsOpen = () => {
  const { key } = useRoute()
  return useCallback(() => !!getRootState()?.routes.some(route => route.key === key), [key])
}

/** Does something after a while, unless the screen has left the stack by then. */
export const useLater = () => {
  const isOpen = useIsOpen()
  return useCallback(
    (delayMs: number, action: () => void) => {
      setTimeout(() => {
        if (isOpen()) action()
      }, delayMs)
    },
    [isOpen],
  )
}
