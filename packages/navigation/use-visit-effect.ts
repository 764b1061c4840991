import { useNavigation, useRoute } from '@react-navigation/native'
import { useCallback, useEffect, useSyncExternalStore, type EffectCallback } from 'react'
import { DialogType } from './global-dialogs/dialog-type'
import { getRootState, navigationRef } from './root-navigation'

const isAbove = (name: string) => name in DialogType || name === 'BottomSheet'

interface OpenRoute {
  key?: string
  name: string
  state?: { index?: number; routes: OpenRoute[] }
}

/** The screen that the owner is on, dialogs and sheets above it aside. */
const getVisitedKey = () => {
  let route: OpenRoute | undefined = getRootState()?.routes.findLast(({ name }) => !isAbove(name))
  while (route?.state) route = route.state.routes[route.state.index ?? 0]
  return route?.key
}

const onChange = (tell: () => void) => navigationRef.addListener('state', tell)

/**
 * Runs when the screen is opened or returned to, and cleans up when it is left. A dialog or a sheet above the screen is
 * no reason for either, as it is for `useFocusEffect`: what loads then would load again after each "OK".
 */
export const useVisitEffect = (effect: EffectCallback) => {
  const navigation = useNavigation()
  const { key } = useRoute()
  const isVisited = useSyncExternalStore(
    onChange,
    useCallback(() => (getRootState() ? getVisitedKey() === key : navigation.isFocused()), [navigation, key]),
  )
  useEffect(() => (isVisited ? effect() : undefined), [isVisited, effect])
}
