import { handleEventTracker } from '~/packages/analytics'
import { Sentry } from '~/packages/monitoring'
import { biometrics } from '~/packages/platform/biometrics'
import { TimeIsUpError, useLazyGetUserQuery, userToken, type User, type WithinTime } from '~/packages/service-access'
import { MMKV_OVERRIDE_USER_TOKEN_STORAGE_KEY, storage } from '~/packages/storage'
import { useBiometricLoginMutation } from '../api/ids-api'

const readOwnerUuid = () => storage.getString('user-uuid')

/** Signs the owner in with the key that the device gives out for their face or finger. */
export const useBiometricLogin = () => {
  const [exchangeSignature] = useBiometricLoginMutation()
  const [loadUser] = useLazyGetUserQuery()

  return async (withinTime: WithinTime = request => request): Promise<User | false> => {
    const userUUID = readOwnerUuid()
    let biometricsError: string | undefined
    try {
      if (!userUUID || !(await biometrics.isSensorAvailable()).available || !(await biometrics.doKeysExist()))
        return false

      handleEventTracker('login_click', { login_method: 'biometrics' })
      const { success, signature, error } = await biometrics.sign('Sign in', userUUID)
      biometricsError = error
      if (!success || !signature) return false

      const token = await withinTime(exchangeSignature({ signature, userId: userUUID, source: 'app.qm' }).unwrap())
      if (!token) throw new Error('The answer holds no token')
      storage.delete(MMKV_OVERRIDE_USER_TOKEN_STORAGE_KEY)
      await userToken.set(token)
      handleEventTracker('login_complete', { login_method: 'biometrics' })
      return await withinTime(loadUser().unwrap())
    } catch (error) {
      if (error instanceof TimeIsUpError) throw error
      Sentry.captureMessage('Biometric login error', { level: 'error', extra: { userUUID, biometricsError, error } })
      return false
    }
  }
}
