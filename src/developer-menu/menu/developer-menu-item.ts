import type { Dispatch, UnknownAction } from '@reduxjs/toolkit'

/** A row of the menu. Its title, unlike any other in the menu, is also its identity there. */
export interface DeveloperMenuItem {
  title: string
  testID?: string
  /** Acts at once, where others open a screen. */
  infoMode?: boolean
  /** A switch, which shows `toggleValue`. */
  isToggle?: boolean
  toggleValue?: boolean
  onPress: (store: { dispatch: Dispatch<UnknownAction> }, isOn?: boolean) => unknown
}
