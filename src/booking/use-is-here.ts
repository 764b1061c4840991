import { useRoute } from '@react-navigation/native'
import { useCallback } from 'react'
import { getVisitedRoute } from '~/packages/navigation'

/** Tells whether the owner is on the screen: a late answer opens nothing above what they have turned to since. */
export const useIsHere = () => {
  const { key } = useRoute()
  return useCallback(() => getVisitedRoute()?.key === key, [key])
}
