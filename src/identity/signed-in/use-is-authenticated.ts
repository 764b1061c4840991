import { useCallback } from 'react'
import { TimeIsUpError, useLazyGetUserQuery, userToken, type User, type WithinTime } from '~/packages/service-access'

/** Tells whether the owner is signed in, with their account if so. */
export const useIsAuthenticated = () => {
  const [loadUser] = useLazyGetUserQuery()

  return useCallback(
    async (withinTime: WithinTime = request => request): Promise<User | false> => {
      if (!(await userToken.get())) return false
      try {
        return await withinTime(loadUser().unwrap())
      } catch (error) {
        if (error instanceof TimeIsUpError) throw error
        return false
      }
    },
    [loadUser],
  )
}
