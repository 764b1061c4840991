import {
  isNetworkRequestFailure,
  TimeIsUpError,
  useLazyGetUserQuery,
  userToken,
  type User,
  type WithinTime,
} from '~/packages/service-access'
import { useBiometrics } from '../biometrics/use-biometrics'

/** Tells whether the owner is signed in, with their account if so. */
export const useIsAuthenticated = () => {
  const [loadUser] = useLazyGetUserQuery()
  const { biometricLogin, isBiometricsEnabled, removeBiometrics } = useBiometrics()

  /** In place of a token that no longer works, the owner's face or finger gives a new one. */
  const signInAgain = async (withinTime: WithinTime) => {
    if (!(await isBiometricsEnabled())) return false
    const user = await biometricLogin(withinTime)
    if (!user) await removeBiometrics()
    return user
  }

  /** The time limit is for requests alone: nobody has to hurry to lay a finger on the sensor. */
  return async (withinTime: WithinTime = request => request): Promise<User | false> => {
    if (!(await userToken.get())) return false
    try {
      return await withinTime(loadUser().unwrap())
    } catch (error) {
      if (error instanceof TimeIsUpError) throw error
      return isNetworkRequestFailure(error) ? false : signInAgain(withinTime)
    }
  }
}
