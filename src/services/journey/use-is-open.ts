import { useRoute } from '@react-navigation/native'
import { useCallback } from 'react'
import { navigationRef } from '~/packages/navigation'

interface OpenRoute {
  key?: string
  state?: { routes: OpenRoute[] }
}

const isAmong = (routes: OpenRoute[], key: string): boolean =>
  routes.some(route => route.key === key || isAmong(route.state?.routes ?? [], key))

/** Tells whether the screen is still there. An answer that comes after the owner has left it opens nothing. */
export const useIsOpen = () => {
  const { key } = useRoute()
  return useCallback(() => isAmong(navigationRef.getRootState()?.routes ?? [], key), [key])
}
