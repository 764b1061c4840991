import { useEffect, useEffectEvent } from 'react'
import { getVisitedRoute, startFrom, type ScreenName } from '~/packages/navigation'
import { onNetworkReturn } from '~/packages/platform/network'
import { isSignedIn } from '~/packages/service-access'
import { StartRoute } from './use-route-determination'

const isWelcomed = () => getVisitedRoute()?.name === StartRoute.UNAUTHENTICATED

/** Who is signed in but started without a network was welcomed like a visitor. Once it is back they are led in. */
export const useLateEntrance = (determineRoute: () => Promise<string>) => {
  const enter = useEffectEvent(async () => {
    if (!isWelcomed() || !(await isSignedIn())) return
    const route = await determineRoute()
    if (isWelcomed() && route !== StartRoute.UNAUTHENTICATED) startFrom(route as ScreenName)
  })
  useEffect(() => onNetworkReturn(() => void enter()), [])
}
