import { useNavigation, useRoute } from '@react-navigation/native'
import { useCallback, useEffect, useSyncExternalStore, type EffectCallback } from 'react'
import { liesAbove } from './global-dialogs/dialog-type'
import { getRootState, navigationRef } from './root-navigation'

interface OpenRoute {
  key?: string
  name: string
  state?: { index?: number; routes: OpenRoute[] }
}

/** The screen that the owner is on, dialogs and sheets above it aside. */
export const getVisitedRoute = () => {
  let route: OpenRoute | undefined = getRootState()?.routes.findLast(({ name }) => !liesAbove(name))
  while (route?.state) route = route.state.routes[route.state.index ?? 0]
  return route
}

const onChange = (tell: () => void) => navigationRef.addListener('state', tell)

/** Whether the owner is on this screen, dialogs and sheets above it aside. */
export const useIsVisited = () => {
  const navigation = useNavigation()
  const { key } = useRoute()
  return useSyncExternalStore(
    onChange,
    useCallback(() => (getRootState() ? getVisitedRoute()?.key === key : navigation.isFocused()), [navigation, key]),
  )
}

/**
 * Runs when the screen is opened or returned to, and cleans up when it is left. A dialog or a sheet above the screen is
 * no reason for either, as it is for `useFocusEffect`: what loads then would load again after each "OK".
 */
export const useVisitEffect = (effect: EffectCallback) => {
  const isVisited = useIsVisited()
  useEffect(() => (isVisited ? effect() : undefined), [isVisited, effect])
}
