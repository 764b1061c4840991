import { useEffect, useState } from 'react'
import { useDispatch } from 'react-redux'
import i18n from '~/packages/localisation'
import { launchScreen } from '~/packages/platform/launch-screen'
import { useUserLocale } from '~/packages/service-access'
import { hydrateEmailVerificationState } from '~/src/identity'
import { getPendingLink } from '../deep-links/open-link'
import { useInitialTracking } from './use-initial-tracking'
import { useRouteDetermination } from './use-route-determination'

interface Start {
  initialRoute?: string
}

/** Runs the start once, behind the launch screen, and names the first screen when it has finished. */
export const useAppInitializer = () => {
  const [start, setStart] = useState<Start>()
  const dispatch = useDispatch()
  const { locale } = useUserLocale()
  const { determineRoute } = useRouteDetermination()
  const { trackAppOpenEvent, trackScreenViewEvent } = useInitialTracking()
  const [pendingLink] = useState(getPendingLink)

  useEffect(() => {
    const run = async () => {
      void dispatch(hydrateEmailVerificationState() as never)
      const [initialRoute] = await Promise.all([determineRoute(), i18n.changeLanguage(locale)])
      setStart({ initialRoute: pendingLink ? undefined : initialRoute })
      launchScreen.hide()
      trackAppOpenEvent()
    }
    void run()
    // eslint-disable-next-line react-hooks/exhaustive-deps -- the start runs once
  }, [])

  return { isReady: !!start, initialRoute: start?.initialRoute, pendingLink, trackScreenViewEvent }
}
