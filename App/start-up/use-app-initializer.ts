import { useEffect, useState } from 'react'
import { useDispatch } from 'react-redux'
import { initializeAdjust, unmountAdjust, useRemoteConfig } from '~/packages/analytics'
import i18n, { useSyncLokalise } from '~/packages/localisation'
import { Sentry } from '~/packages/monitoring'
import { launchScreen } from '~/packages/platform/launch-screen'
import { createTimeBudget, useUserLocale } from '~/packages/service-access'
import { getDeveloperPage } from '~/src/developer-menu'
import { hydrateEmailVerificationState } from '~/src/identity'
import { getInitialLinkState } from '../deep-links/open-link'
import { fontsAreLoaded } from './fonts'
import { useInitialTracking } from './use-initial-tracking'
import { useLateEntrance } from './use-late-entrance'
import { useRouteDetermination } from './use-route-determination'

interface Start {
  initialRoute?: string
  /** In place of the route: the screens of the link that opened the application. */
  initialState?: ReturnType<typeof getInitialLinkState>
}

/** So long the first screen waits for its texts and fonts. They show when they arrive. */
const LOOKS_MS = 5000

const prepareLooks = async (locale: string) => {
  const withinTime = createTimeBudget(LOOKS_MS)
  try {
    await withinTime(Promise.all([i18n.changeLanguage(locale), fontsAreLoaded]))
  } catch (error) {
    Sentry.captureException(error, { extra: { place: 'prepareLooks' } })
  }
}

/** Runs the start once, behind the launch screen, and names the first screen when it has finished. */
export const useAppInitializer = () => {
  const [start, setStart] = useState<Start>()
  const dispatch = useDispatch()
  const { locale } = useUserLocale()
  useSyncLokalise(locale)
  const { initRemoteConfig } = useRemoteConfig()
  const { determineRoute, mayLackStep } = useRouteDetermination()
  const { trackAppOpenEvent, trackScreenViewEvent } = useInitialTracking()

  useEffect(() => {
    const run = async () => {
      void dispatch(hydrateEmailVerificationState() as never)
      initializeAdjust()
      const [route] = await Promise.all([determineRoute(), prepareLooks(locale), initRemoteConfig()])
      const initialState = getDeveloperPage() ?? getInitialLinkState(route)
      setStart(initialState ? { initialState } : { initialRoute: route })
      launchScreen.hide()
      trackAppOpenEvent()
    }
    void run()
    return unmountAdjust
    // eslint-disable-next-line react-hooks/exhaustive-deps -- the start runs once
  }, [])

  useLateEntrance(determineRoute, mayLackStep)

  const isReady = !!start
  useEffect(() => {
    if (isReady) void i18n.changeLanguage(locale) // the account may have brought another market along
  }, [isReady, locale])

  return { isReady, ...start, trackScreenViewEvent }
}
