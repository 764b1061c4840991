import {
  isRequestFailure,
  isSignedIn,
  TimeIsUpError,
  useLazyGetUserQuery,
  type User,
  type WithinTime,
} from '~/packages/service-access'
import { useFinishSignUp } from '../authentication/use-finish-sign-up'
import { useBiometrics } from '../biometrics/use-biometrics'

const isTokenRefused = (error: unknown) => isRequestFailure(error) && [401, 403].includes(error.status as number)

/** Tells whether the owner is signed in, with their account if so. */
export const useIsAuthenticated = () => {
  const [loadUser] = useLazyGetUserQuery()
  const { biometricLogin, isBiometricsEnabled } = useBiometrics()
  const finishSignUp = useFinishSignUp()

  /** The time limit is for requests alone: nobody has to hurry to lay a finger on the sensor. */
  return async (withinTime: WithinTime = request => request): Promise<User | false> => {
    if (!(await isSignedIn())) return false
    try {
      const user = await withinTime(loadUser().unwrap())
      void finishSignUp() // the application may have ended before
      return user
    } catch (error) {
      if (error instanceof TimeIsUpError) throw error
      // In place of a token that no longer works, the owner's face or finger gives a new one.
      return isTokenRefused(error) && (await isBiometricsEnabled()) && biometricLogin(withinTime)
    }
  }
}
