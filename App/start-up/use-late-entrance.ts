import { useEffect, useEffectEvent, useRef } from 'react'
import { AppState } from 'react-native'
import { useStore } from 'react-redux'
import { DialogType, getVisitedRoute, navigationRef, startFrom, type ScreenName } from '~/packages/navigation'
import { onNetworkReturn } from '~/packages/platform/network'
import { isSignedIn, quilmarApi, userApi } from '~/packages/service-access'
import { isAccountMissing, isOwnerKnown, isTokenRefused } from './account-answer'
import { StartRoute } from './use-route-determination'

const PAUSE_MS = 4000

const isWelcomed = () => getVisitedRoute()?.name === StartRoute.UNAUTHENTICATED

const isSigningIn = () => getVisitedRoute()?.name === 'AuthenticationScreen'

const startScreens: string[] = ['TabNavigator', DialogType.NetworkErrorDialog, DialogType.ServerUnreachableDialog]

/** The owner is where the start has led them, with no more than word of the weak line above it. */
const hasBegunNothing = () =>
  getVisitedRoute()?.name === 'Home' &&
  !navigationRef.getRootState()?.routes.some(({ name }) => !startScreens.includes(name))

const isOnboardingStep = (route: string) => !Object.values<string>(StartRoute).includes(route)

/**
 * Whoever started on a weak line, or lost it while signing in, gets the rest once the service answers: open screens load
 * again, and from the welcome screen they are led in. Who has begun to sign in anew goes on with that. A step of the
 * onboarding that the start has skipped comes now, unless the owner has begun something else: then the next start asks.
 */
export const useLateEntrance = (determineRoute: () => Promise<string>, mayLackStep: () => boolean) => {
  const store = useStore()
  const [askForAnswer] = userApi.endpoints.hasAnswer.useLazyQuerySubscription()
  const isAsking = useRef(false)

  const enter = async () => {
    const state = store.getState()
    const lacksAccount = isAccountMissing(state) && !isSigningIn()
    const lacksStep = mayLackStep() && isOwnerKnown(state)
    if (isWelcomed() ? isTokenRefused(state) : !lacksAccount && !lacksStep) return
    if (!(await isSignedIn()) || !(await askForAnswer()).data) return

    const route = await determineRoute()
    const isLedOn = isWelcomed() ? route !== StartRoute.UNAUTHENTICATED : isOnboardingStep(route) && hasBegunNothing()
    if (isLedOn) startFrom(route as ScreenName)
    else if (lacksAccount && !isWelcomed()) store.dispatch(quilmarApi.internalActions.onOnline())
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
