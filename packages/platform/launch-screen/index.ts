import { hide, preventAutoHideAsync, setOptions } from 'expo-splash-screen'
import type { LaunchScreen } from './types'

export const launchScreen: LaunchScreen = {
  keep: () => {
    setOptions({ fade: true, duration: 300 })
    // Rejects when the system has taken it away already.
    preventAutoHideAsync().catch(() => {})
  },
  hide,
}
