import { nanoid } from '@reduxjs/toolkit'
import { isDialog } from './global-dialogs/dialog-type'
import { navigationRef, resetToHome } from './root-navigation'
import type { ScreenName, ScreenTarget } from './screens'

/** Takes screens away in one step. What is left shows again, or the next screen above it; dialogs stay on top. */
export const dropScreens = (names: ScreenName[], next?: ScreenTarget) => {
  const root = navigationRef.getRootState()
  if (!root) return
  const { routes, ...state } = root
  const kept = routes.filter(({ name }) => !names.some(dropped => dropped === name))
  if (kept.length === routes.length && !next) return
  const screens = kept.filter(({ name }) => !isDialog(name))
  const left = [
    ...screens,
    ...(next ? [{ ...next, key: nanoid() }] : []),
    ...kept.filter(route => !screens.includes(route)),
  ]
  if (left.length === 0) resetToHome()
  else navigationRef.resetRoot({ ...state, routes: left, index: left.length - 1 })
}
