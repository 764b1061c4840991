import {
  getStateFromPath as parsePath,
  type LinkingOptions,
  type NavigationState,
  type PartialState,
} from '@react-navigation/native'
import { linkPrefixes } from '~/packages/navigation'
import { _getSelectedCountry } from '~/packages/service-access'
import { CasesOverviewTabChain } from '../routes/tab-navigation-routes'
import { store } from '../store/store'
import { pathTable } from './path-table'
import {
  getHealthToolStateFromPath,
  getHomeSelectNewAnimalStateFromPath,
  getWeightTrackerStateFromPath,
  isHealthToolPath,
  isHomeSelectNewAnimalPath,
  isWeightTrackerPath,
  normalizeDeeplinkPath,
} from './special-paths'

type LinkState = PartialState<NavigationState>

const config = { screens: pathTable }

/** Links come from strangers: of their query only the case reaches a screen. */
const withCaseOnly = (path: string) => {
  const [page = '', query] = path.split('?')
  const caseId = /(?:^|&)(caseId=\d+)(?:&|$)/.exec(query ?? '')?.[1]
  return caseId ? `${page}?${caseId}` : page
}

const stateOf = (path: string): LinkState | undefined => {
  if (isHomeSelectNewAnimalPath(path)) return getHomeSelectNewAnimalStateFromPath(path)
  if (isHealthToolPath(path)) return getHealthToolStateFromPath(path)
  if (isWeightTrackerPath(path)) return getWeightTrackerStateFromPath(path)
  const hasMarket = !!_getSelectedCountry(store.getState())
  const state = parsePath(hasMarket ? withCaseOnly(path) : 'countrypicker', config)
  return state && (getNavigationChainParamsForPath(state) ?? state)
}

/** A case asks a chain where its events lead. One that a link has opened takes that of the tab "Cases". */
export const getNavigationChainParamsForPath = (state: LinkState): LinkState | undefined => {
  if (!state.routes.some(({ name }) => name === 'CaseDetails')) return undefined
  const withChain = (route: LinkState['routes'][number]) =>
    route.name === 'CaseDetails' ? { ...route, params: { ...route.params, ...CasesOverviewTabChain.params } } : route
  return { ...state, routes: state.routes.map(withChain) }
}

/** The parser notes the path in the innermost screen, and from there it would get into the page's address. */
const withoutPath = ({ routes }: LinkState): LinkState => ({
  routes: routes.map(({ path: _path, state, ...route }) => (state ? { ...route, state: withoutPath(state) } : route)),
})

/** The screens that a path leads to. A path that leads to none opens nothing; the page's own address, "/", is none. */
export const getStateFromPath = (path: string) => {
  if (!normalizeDeeplinkPath(path)) return undefined
  const state = stateOf(path)
  return state && withoutPath(state)
}

export const linking: LinkingOptions<object> = {
  prefixes: linkPrefixes,
  config,
  getStateFromPath,
  // Links that open the application or reach it while it runs are followed by `openLink`, on phones as in the browser.
  // And no screen gets into the browser's history: it would bring back what is over, and keep its parameters.
  enabled: false,
}
