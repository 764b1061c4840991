import { useStore } from 'react-redux'
import { useTranslation } from '~/packages/localisation'
import { Sentry } from '~/packages/monitoring'
import { startFrom, useGlobalDialog } from '~/packages/navigation'
import { userToken } from '~/packages/service-access'
import { forgetOwner } from './forget-owner'

/** Signs the owner out: nothing of theirs stays on the device but the market and the language. */
export const useLogout = () => {
  const store = useStore()
  const { t } = useTranslation()
  const { showAlert } = useGlobalDialog()

  return async () => {
    try {
      await userToken.reset()
    } catch (error) {
      // The token is still there, and so is the owner: "signed out" would be untrue.
      Sentry.captureException(error, { extra: { place: 'useLogout' } })
      showAlert({
        title: t('features.booking.no_service_available_title'),
        message: t('features.animals.delete_error_message'),
      })
      return
    }
    const isForgotten = forgetOwner(store)
    startFrom('WelcomeScreen')
    await isForgotten
  }
}
