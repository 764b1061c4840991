import { getActionFromState } from '@react-navigation/native'
import { navigationRef } from '~/packages/navigation'
import { getInitialLink } from '~/packages/platform/links'
import { getStateFromPath } from './linking'
import { pathOfLink } from './path-of-link'

/** The screens that a link leads to, if it is one of ours. */
const stateOfLink = (link?: string) => {
  const path = link && pathOfLink(link)
  return path ? getStateFromPath(path) : undefined
}

/** The link that opened the application, with its screens. One that leads nowhere is no pending link. */
export const getPendingLink = () => {
  const link = getInitialLink()
  const state = stateOfLink(link)
  return state && link ? { link, state } : undefined
}

/** Opens the screens that a link leads to above those that are open. Tells whether there were any. */
export const openLink = (link: string) => {
  const state = stateOfLink(link)
  const action = state && getActionFromState(state)
  if (action && navigationRef.isReady()) navigationRef.dispatch(action)
  return !!action
}
