import { useRoute } from '@react-navigation/native'
import { useCallback } from 'react'
import { removeRoute } from './root-navigation'
import { getVisitedRoute } from './use-visit-effect'

const isHere = (key: string) => getVisitedRoute()?.key === key

/** Tells whether the owner is on the screen: a late answer opens nothing above what they have turned to since. */
export const useIsHere = () => {
  const { key } = useRoute()
  return useCallback(() => isHere(key), [key])
}

/** Ends a screen whose work is done. Whoever is there is led on; who has begun something else since goes on with that. */
export const endScreen = (key: string, leadOn: () => void) => (isHere(key) ? leadOn() : removeRoute(key))
