import { useDispatch } from 'react-redux'
import { resetMixpanelUser } from '~/packages/analytics'
import { useTranslation } from '~/packages/localisation'
import { Sentry } from '~/packages/monitoring'
import { startFrom, useGlobalDialog } from '~/packages/navigation'
import { appAnalytics } from '~/packages/platform/app-analytics'
import { customerMessaging } from '~/packages/platform/customer-messaging'
import { push } from '~/packages/platform/push'
import { animalsApi, forgetDefaultSelectedPet, quilmarApi, userToken } from '~/packages/service-access'
import { storage } from '~/packages/storage'
import { idsApi } from '../api/ids-api'
import { forgetEmailVerification } from '../email-verification/email-verification-slice'
import { ownerSignedOut } from './owner-signed-out'

/** What the store holds of the owner. Requests that are still running are broken off. */
const forgetInStore = () => [
  quilmarApi.util.resetApiState(),
  animalsApi.util.resetApiState(),
  idsApi.util.resetApiState(),
  ownerSignedOut(),
]

const report = (error: unknown) => Sentry.captureException(error, { extra: { place: 'useLogout' } })

/** For the outside services the device is nobody's from now on. */
const forgetOutside = () => {
  resetMixpanelUser()
  Sentry.setUser(null)
  appAnalytics.setUserProperty('quilmar_user_id', null)
  customerMessaging.clearUser()
  // It takes a network, and nobody waits for it: the owner is signed out already.
  push.deleteToken().catch(report)
}

/** Signs the owner out: nothing of theirs stays on the device but the market and the language. */
export const useLogout = () => {
  const dispatch = useDispatch()
  const { t } = useTranslation()
  const { showAlert } = useGlobalDialog()

  return async () => {
    try {
      await userToken.reset()
    } catch (error) {
      // The token is still there, and so is the owner: "signed out" would be untrue.
      report(error)
      showAlert({
        title: t('features.booking.no_service_available_title'),
        message: t('features.animals.delete_error_message'),
      })
      return
    }
    storage.clearAll()
    forgetInStore().forEach(action => dispatch(action))
    startFrom('WelcomeScreen')
    forgetOutside()
    await Promise.all([forgetDefaultSelectedPet(), forgetEmailVerification()]).catch(report)
  }
}
