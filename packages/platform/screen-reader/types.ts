import type { HostInstance } from 'react-native'

/** Moves the screen reader to a view: Android's, and the browser's focus. iOS does so by itself. */
export type FocusScreenReader = (view: HostInstance | null) => void
