import type { LaunchScreen } from './types'

/** A page shows its first screen before a launch picture would have been read. */
export const launchScreen: LaunchScreen = { keep: () => {}, hide: () => {} }
