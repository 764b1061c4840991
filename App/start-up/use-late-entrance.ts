import { useEffect, useEffectEvent, useRef } from 'react'
import { AppState } from 'react-native'
import { useStore } from 'react-redux'
import { getVisitedRoute, startFrom, type ScreenName } from '~/packages/navigation'
import { onNetworkReturn } from '~/packages/platform/network'
import { isSignedIn, quilmarApi, userApi } from '~/packages/service-access'
import { isAccountMissing, isTokenRefused } from './account-answer'
import { StartRoute } from './use-route-determination'

const PAUSE_MS = 4000

const isWelcomed = () => getVisitedRoute()?.name === StartRoute.UNAUTHENTICATED

const isSigningIn = () => getVisitedRoute()?.name === 'AuthenticationScreen'

/**
 * Whoever started on a weak line, or lost it while signing in, gets the rest once the service answers: open screens load
 * again, and from the welcome screen they are led in. Who has begun to sign in anew goes on with that.
 */
export const useLateEntrance = (determineRoute: () => Promise<string>) => {
  const store = useStore()
  const [askForAnswer] = userApi.endpoints.hasAnswer.useLazyQuerySubscription()
  const isAsking = useRef(false)

  const enter = async () => {
    const state = store.getState()
    const lacksSomething = isWelcomed() ? !isTokenRefused(state) : isAccountMissing(state) && !isSigningIn()
    if (!lacksSomething || !(await isSignedIn())) return
    if (!(await askForAnswer()).data) return
    const route = await determineRoute()
    if (!isWelcomed()) store.dispatch(quilmarApi.internalActions.onOnline())
    else if (route !== StartRoute.UNAUTHENTICATED) startFrom(route as ScreenName)
  }

  const tryToEnter = useEffectEvent(async () => {
    if (isAsking.current) return
    isAsking.current = true
    await enter().finally(() => (isAsking.current = false))
  })

  useEffect(() => {
    const tryNow = () => void tryToEnter()
    const timer = setInterval(tryNow, PAUSE_MS)
    const returns = AppState.addEventListener('change', state => state === 'active' && tryNow())
    const stopListening = onNetworkReturn(tryNow)
    return () => {
      clearInterval(timer)
      returns.remove()
      stopListening()
    }
  }, [])
}
