import { handleEventTracker } from '~/packages/analytics'
import { Sentry } from '~/packages/monitoring'
import { biometrics } from '~/packages/platform/biometrics'
import {
  getPersistedUserUUID,
  TimeIsUpError,
  useLazyGetUserQuery,
  userToken,
  type User,
  type WithinTime,
} from '~/packages/service-access'
import { MMKV_OVERRIDE_USER_TOKEN_STORAGE_KEY, storage } from '~/packages/storage'
import { useBiometricLoginMutation, type RefusedSignature } from '../api/ids-api'
import { removeBiometrics } from './remove-biometrics'

/**
 * Signs the owner in with the key that the device gives out for their face or finger. An owner who doesn't want that, and
 * a key that the service refuses, end the set-up; a lost network or a failing service doesn't.
 */
export const useBiometricLogin = () => {
  const [exchangeSignature] = useBiometricLoginMutation()
  const [loadUser] = useLazyGetUserQuery()

  return async (withinTime: WithinTime = request => request): Promise<User | false> => {
    const userUUID = getPersistedUserUUID()
    let biometricsError: string | undefined
    try {
      if (!userUUID || !(await biometrics.isSensorAvailable()).available || !(await biometrics.doKeysExist()))
        return false

      handleEventTracker('login_click', { login_method: 'biometrics' })
      const { success, isCancelled, signature, error } = await biometrics.sign('Sign in', userUUID)
      biometricsError = error
      if (isCancelled) await removeBiometrics()
      if (!success || !signature) return false

      const token = await withinTime(exchangeSignature({ signature, userId: userUUID, source: 'app.qm' }).unwrap())
      if (!token) throw new Error('The answer holds no token')
      storage.delete(MMKV_OVERRIDE_USER_TOKEN_STORAGE_KEY)
      await userToken.set(token)
      handleEventTracker('login_complete', { login_method: 'biometrics' })
      return await withinTime(loadUser().unwrap())
    } catch (error) {
      if (error instanceof TimeIsUpError) throw error
      if ((error as Partial<RefusedSignature>).isRefused) await removeBiometrics()
      Sentry.captureMessage('Biometric login error', { level: 'error', extra: { userUUID, biometricsError, error } })
      return false
    }
  }
}
