import { useDispatch } from 'react-redux'
import { resetMixpanelUser } from '~/packages/analytics'
import { navigationRef } from '~/packages/navigation'
import { quilmarApi, userToken } from '~/packages/service-access'
import { storage } from '~/packages/storage'

/** Signs the owner out: nothing of theirs stays on the device but the market and the language. */
export const useLogout = () => {
  const dispatch = useDispatch()

  return async () => {
    await userToken.reset()
    storage.clearAll()
    dispatch(quilmarApi.util.resetApiState())
    resetMixpanelUser()
    navigationRef.resetRoot({ index: 0, routes: [{ name: 'WelcomeScreen' }] })
  }
}
