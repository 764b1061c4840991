import type { LaunchScreen } from './types'

/** The page itself shows that it loads, before any script is there. */
export const launchScreen: LaunchScreen = {
  keep: () => {},
  hide: () => document.getElementById('launch')?.remove(),
}
