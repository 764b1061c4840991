import { CommonActions, getActionFromState } from '@react-navigation/native'
import { isDialog, navigationIsReady, navigationRef, pathOfLink } from '~/packages/navigation'
import { getInitialLink } from '~/packages/platform/links'
import { isSignedIn } from '~/packages/service-access'
import { getStateFromPath } from './linking'
import { normalizeDeeplinkPath } from './special-paths'

/** Here owners choose a market and a language and sign in. These screens hand on the link that is followed afterwards. */
const SIGN_IN_ROAD: (string | undefined)[] = [
  'CountryList',
  'CountryRegionsList',
  'PreferredLanguageList',
  'PreferredLanguageScreen',
  'PreferredLanguageScreenNoAnimation',
  'WelcomeScreen',
  'AuthenticationScreen',
]

/** The screens behind these paths receive visitors themselves. */
const isForVisitors = (path: string) => /^(countrypicker$|add-membership\/)/.test(normalizeDeeplinkPath(path))

/** The screens of the link that opened the application, if there are any; `firstRoute` opens without one. */
export const getInitialLinkState = (firstRoute: string, link = getInitialLink()) => {
  const path = link && pathOfLink(link)
  const state = path && getStateFromPath(path)
  if (!state) return undefined
  const mustSignIn = SIGN_IN_ROAD.includes(firstRoute) && !isForVisitors(path)
  if (mustSignIn) return { routes: [{ name: firstRoute, params: { deeplinkRedirect: link } }] }
  return state.routes.every(({ name }) => isDialog(name)) ? { routes: [{ name: firstRoute }, ...state.routes] } : state
}

const askToSignIn = (link: string) => {
  const params = { deeplinkRedirect: link }
  for (const { name, key } of navigationRef.getRootState()?.routes ?? [])
    if (SIGN_IN_ROAD.includes(name)) navigationRef.dispatch({ ...CommonActions.setParams(params), source: key })
  if (!SIGN_IN_ROAD.includes(navigationRef.getCurrentRoute()?.name)) navigationRef.navigate('WelcomeScreen', params)
}

/**
 * Opens the screens of a path above those that are open. Who isn't signed in does that first, and then follows the link
 * that named the path.
 */
export const openPath = async (path: string, link: string) => {
  const state = getStateFromPath(path)
  const action = state && getActionFromState(state)
  if (!action) return
  await navigationIsReady
  if (isForVisitors(path) || (await isSignedIn())) navigationRef.dispatch(action)
  else askToSignIn(link)
}

export const openLink = async (link: string) => {
  const path = pathOfLink(link)
  if (path) await openPath(path, link)
}
