import { useRoute } from '@react-navigation/native'
import { useCallback } from 'react'
import { getRootState } from './root-navigation'

interface OpenRoute {
  key?: string
  state?: { routes: OpenRoute[] }
}

const isAmong = (routes: OpenRoute[], key: string): boolean =>
  routes.some(route => route.key === key || isAmong(route.state?.routes ?? [], key))

/** Tells whether the screen is still there, on top or below others. A tab's screen is there with its tabs. */
export const useIsOpen = () => {
  const { key } = useRoute()
  return useCallback(() => isAmong(getRootState()?.routes ?? [], key), [key])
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

/** Waits for a while. For a screen that has left the stack by then, nothing follows. */
export const usePause = () => {
  const later = useLater()
  return (delayMs: number) => new Promise<void>(resolve => later(delayMs, resolve))
}
