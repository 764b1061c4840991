import { useEffect, useState } from 'react'
import { useDispatch } from 'react-redux'
import { initializeAdjust, unmountAdjust, useRemoteConfig } from '~/packages/analytics'
import i18n, { useSyncLokalise } from '~/packages/localisation'
import { launchScreen } from '~/packages/platform/launch-screen'
import { useUserLocale } from '~/packages/service-access'
import { getDeveloperPage } from '~/src/developer-menu'
import { hydrateEmailVerificationState } from '~/src/identity'
import { getInitialLinkState } from '../deep-links/open-link'
import { fontsAreLoaded } from './fonts'
import { useInitialTracking } from './use-initial-tracking'
import { useRouteDetermination } from './use-route-determination'

interface Start {
  initialRoute?: string
  /** In place of the route: the screens of the link that opened the application. */
  initialState?: ReturnType<typeof getInitialLinkState>
}

/** Runs the start once, behind the launch screen, and names the first screen when it has finished. */
export const useAppInitializer = () => {
  const [start, setStart] = useState<Start>()
  const dispatch = useDispatch()
  const { locale } = useUserLocale()
  useSyncLokalise(locale)
  const { initRemoteConfig } = useRemoteConfig()
  const { determineRoute } = useRouteDetermination()
  const { trackAppOpenEvent, trackScreenViewEvent } = useInitialTracking()

  useEffect(() => {
    const run = async () => {
      void dispatch(hydrateEmailVerificationState() as never)
      initializeAdjust()
      const [route] = await Promise.all([
        determineRoute(),
        i18n.changeLanguage(locale),
        fontsAreLoaded,
        initRemoteConfig(),
      ])
      const initialState = getDeveloperPage() ?? getInitialLinkState(route)
      setStart(initialState ? { initialState } : { initialRoute: route })
      launchScreen.hide()
      trackAppOpenEvent()
    }
    void run()
    return unmountAdjust
    // eslint-disable-next-line react-hooks/exhaustive-deps -- the start runs once
  }, [])

  return { isReady: !!start, ...start, trackScreenViewEvent }
}
