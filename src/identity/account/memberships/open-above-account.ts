import { navigationRef, type ScreenTarget } from '~/packages/navigation'

/** Opens a screen with nothing beneath it but the tab "Account". */
export const openAboveAccount = (screen: ScreenTarget) =>
  navigationRef.resetRoot({ index: 1, routes: [{ name: 'TabNavigator', params: { screen: 'Account' } }, screen] })
