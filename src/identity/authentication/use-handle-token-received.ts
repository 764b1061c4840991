import { useRoute, type RouteProp } from '@react-navigation/native'
import { useState } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { Sentry } from '~/packages/monitoring'
import { DialogType, navigate, startFrom } from '~/packages/navigation'
import {
  createTimeBudget,
  forgetWhoseToken,
  getIsSignUp,
  isRequestFailure,
  setUser,
  useCountry,
  useLazyGetUserQuery,
  userToken,
  useUserLocale,
  type User,
  type WithinTime,
} from '~/packages/service-access'
import { storage } from '~/packages/storage'
import { clearPreselectedPartnerId, getPreselectedPartnerId, setIsSignUp } from '../onboarding/onboarding-flow-slice'
import { sendAuthenticatedEvent } from './authenticated-event'
import { usePostCompleteSignInMutation } from './signup-api'
import { UNFINISHED_SIGN_UP, useFinishSignUp } from './use-finish-sign-up'
import { useIdsPreferredLanguage } from './use-ids-preferred-language'
import { useLinkRedirect } from './use-link-redirect'
import { useRouteAfterAuthentication } from './use-route-after-authentication'

type HostRoute = RouteProp<{ Host: { deeplinkRedirect?: string | null } | undefined }>

interface ReceivedToken {
  token: string
  isSignUp: boolean
}

/** So long a request may take without which the owner can't be led on; and so long all others together. */
const REQUEST_MS = 10_000

const inTime: WithinTime = request => createTimeBudget(REQUEST_MS)(request)

/** A refused token usually opens a dialog of its own, but not while the owner is signing in. */
const wasRefused = (error: unknown) => isRequestFailure(error) && error.status === 401

/** Leaves the sign-in for the link that waited, the organisation that invited the owner, or the next step. */
const useLeaveSignIn = () => {
  const dispatch = useDispatch()
  const { params } = useRoute<HostRoute>()
  const partnerId = useSelector(getPreselectedPartnerId)
  const { getRoute } = useRouteAfterAuthentication()
  const { linkRedirect } = useLinkRedirect()

  return async (user: User, isSignUp: boolean, inSideTime: WithinTime) => {
    const link = params?.deeplinkRedirect
    const hasPartner = partnerId !== null

    if (link && !(isSignUp && hasPartner)) {
      startFrom('TabNavigator', { screen: 'Home' })
      linkRedirect({ link, firstName: user.firstName, lastName: user.lastName })
    } else if (!isSignUp && hasPartner) {
      startFrom('AddMembershipSelectedOrganizationScreen', { partnerId, flow: 'simple' })
    } else {
      startFrom(await getRoute({ ...user, isSignUp, province: user.usStateId }, inTime, inSideTime))
    }
    if (!isSignUp) dispatch(clearPreselectedPartnerId()) // whoever signs in next was not invited
  }
}

/** Finishes on this side what the hosted page has begun: the owner has a token, and now gets into the application. */
export const useHandleTokenReceived = () => {
  const dispatch = useDispatch()
  const [step, setStep] = useState<'signing in' | 'loading' | 'interrupted'>('signing in')
  const [failure, setFailure] = useState<unknown>()
  const isSignUp = useSelector(getIsSignUp)
  const [loadUser, { data: knownUser }] = useLazyGetUserQuery()
  const [completeSignIn] = usePostCompleteSignInMutation()
  const { selectedCountry, setSelectedCountryById } = useCountry()
  const { locale } = useUserLocale()
  const finishSignUp = useFinishSignUp()
  const { setIdsPreferredLanguage } = useIdsPreferredLanguage()
  const leaveSignIn = useLeaveSignIn()

  const keepToken = async ({ token, isSignUp }: ReceivedToken) => {
    // First of all: it fails on a token that can't be read, which is then neither stored nor sent.
    sendAuthenticatedEvent(isSignUp, token)
    forgetWhoseToken()
    await userToken.set(token)
    storage.set(UNFINISHED_SIGN_UP, isSignUp)
    dispatch(setUser({ isSignUp }))
  }

  /** From the stored token to the first screen. It can be gone over again. */
  const enter = async (isSignUp: boolean) => {
    const user = await inTime(loadUser().unwrap())
    await setSelectedCountryById(user.countryId)

    const inSideTime = createTimeBudget(REQUEST_MS)
    /** For what the service may also learn later: a failure keeps nobody out. */
    const attempt = (request: Promise<unknown>) => inSideTime(request).catch(() => {})
    if (!isSignUp) await attempt(completeSignIn())
    await attempt(setIdsPreferredLanguage(user.countryId))
    if (isSignUp) {
      await attempt(finishSignUp())
      dispatch(setIsSignUp(true))
    }
    await leaveSignIn(user, isSignUp, inSideTime)
  }

  const report = (error: unknown) => {
    const user = { id: knownUser?.id, countryId: knownUser?.countryId, locale, selectedCountry }
    Sentry.captureMessage('Error in AuthenticationScreen', { level: 'error', extra: { error, user } })
  }

  /** Only who is refused signs in anew; everybody else has a good token. */
  const tryToEnter = async (isSignUp: boolean) => {
    setStep('loading')
    try {
      await enter(isSignUp)
      setStep('signing in')
    } catch (error) {
      report(error)
      setFailure(error)
      if (wasRefused(error)) navigate(DialogType.ServerUnreachableDialog)
      setStep(wasRefused(error) ? 'signing in' : 'interrupted')
    }
  }

  const handleTokenReceived = async (received: ReceivedToken) => {
    setStep('loading')
    try {
      await keepToken(received)
    } catch (error) {
      report(error)
      navigate(DialogType.ServerUnreachableDialog)
      return setStep('signing in')
    }
    await tryToEnter(received.isSignUp)
  }

  return {
    isLoading: step === 'loading',
    isInterrupted: step === 'interrupted',
    failure,
    handleTokenReceived,
    goOn: () => tryToEnter(isSignUp),
  }
}
