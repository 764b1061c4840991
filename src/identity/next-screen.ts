import { navigationRef } from '~/packages/navigation'

const tabs = { name: 'TabNavigator' }

/** Where the application has no screen of that name yet, the road goes on to the tabs. */
const routeFor = (name: string, params?: object) =>
  navigationRef.getRootState()?.routeNames.includes(name) ? { name, params } : tabs

/** Opens a screen with nothing behind it: the owner can't go back to what is over. */
export const startFrom = (name: string, params?: object) =>
  navigationRef.resetRoot({ index: 0, routes: [routeFor(name, params)] })

/** Opens the next screen above this one. The tabs have nothing behind them. */
export const goOnTo = (name: string, params?: object) => {
  const next = routeFor(name, params)
  if (next.name === tabs.name) startFrom(name, params)
  else navigationRef.navigate(name, params)
}
