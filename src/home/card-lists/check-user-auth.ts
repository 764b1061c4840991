import type { ScreenName } from '~/packages/navigation'
import { userToken } from '~/packages/service-access'

interface Navigation {
  reset: (state: { index: number; routes: { name: ScreenName }[] }) => void
}

/** Whether somebody is signed in. Links also open screens for who isn't, and then lead to the sign-in. */
export const checkUserAuth = async (navigation: Navigation, name: ScreenName = 'WelcomeScreen') => {
  const token = await userToken.get()
  if (token && token.length > 2) return true
  navigation.reset({ index: 0, routes: [{ name }] })
  return false
}
