import { useState } from 'react'
import { ENVIRONMENTS, isSandbox, setEnvironment } from '~/packages/constants'
import { useTranslation } from '~/packages/localisation'
import { Sentry } from '~/packages/monitoring'
import { restart } from '~/packages/platform/restart'
import { showAlert } from '~/packages/platform/system-alert'
import { userToken } from '~/packages/service-access'
import { forgetOwnerEntries } from '~/packages/storage'

/** Starts the application afresh in the other environment. */
export const useChangeEnvironment = () => {
  const { t } = useTranslation()
  const [isChanging, setIsChanging] = useState(false)

  const changeEnvironment = async () => {
    setIsChanging(true)
    try {
      // Who started without a network seems signed out, and still has a token, which is for this environment alone.
      await userToken.reset()
      await forgetOwnerEntries()
      setEnvironment(isSandbox() ? ENVIRONMENTS.PRODUCTION : ENVIRONMENTS.SANDBOX)
      restart()
    } catch (error) {
      Sentry.captureException(error, { extra: { place: 'useChangeEnvironment' } })
      showAlert(t('features.booking.no_service_available_title'), t('features.animals.delete_error_message'))
      setIsChanging(false)
    }
  }

  return { changeEnvironment, isChanging }
}
