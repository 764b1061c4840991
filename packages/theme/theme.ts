import { DefaultTheme, type Theme } from '@react-navigation/native'
import { Platform } from 'react-native'
import { flavours, runningFlavour } from './flavour'
import { makeStyles } from './make-styles'
import type { Palette } from './palettes/quilmar'
import type { Fonts, ThemeConfig } from './themes/theme-config'

const config = flavours[runningFlavour]

/** The edition's colours, for what takes a colour and not a class. */
export const colors: Palette = config.theme.extend.colors

/** Without a theme they are those of the demonstration edition. */
export const getFontsFromConfig = (getConfig = (): ThemeConfig => flavours.rozozedoz): Fonts =>
  getConfig().theme.fontFamily

/** The edition's font families by weight. */
export const fonts = getFontsFromConfig(() => config)

/** Each family holds one weight. Asked for another one beside it, Android would draw its own font. */
const withoutWeights = ({ theme, plugins }: ThemeConfig): ThemeConfig => {
  const sizes = Object.entries(theme.extend.fontSize).map(([name, [size, { lineHeight }]]) => [
    name,
    [size, { lineHeight }],
  ])
  return {
    theme: { ...theme, extend: { ...theme.extend, fontSize: Object.fromEntries(sizes) as never } },
    plugins,
  }
}

/** Turns utility classes into a style: tw`bg-main text-h1`. */
export const tw = makeStyles(Platform.OS === 'android' ? withoutWeights(config) : config)

export const navigationTheme: Theme = {
  ...DefaultTheme,
  colors: { ...DefaultTheme.colors, text: colors.typography.h3, background: colors.light },
}
