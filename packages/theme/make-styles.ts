import { Platform } from 'react-native'
import { create } from 'twrnc/create'
import { baseTheme } from './base-theme'
import type { ThemeConfig } from './themes/theme-config'

/** The utility classes of a theme. The library's main entry would build the whole common theme beside it. */
export const makeStyles = (config: ThemeConfig) => {
  const small = { ...config, presets: [baseTheme] }
  return create(small, Platform.OS, Platform.constants?.reactNativeVersion)
}
