import { isSignedIn } from '~/packages/service-access'
import type { ScreenName } from './screens'

interface Navigation {
  reset: (state: { index: number; routes: { name: ScreenName }[] }) => void
}

/** Whether somebody is signed in. Links also open screens for who isn't, and then lead to the sign-in. */
export const checkUserAuth = async (navigation: Navigation, name: ScreenName = 'WelcomeScreen') => {
  if (await isSignedIn()) return true
  navigation.reset({ index: 0, routes: [{ name }] })
  return false
}
