import { loadFonts } from '~/packages/theme'

/** The root imports this first, so that the fonts arrive while the rest of the application is still starting. */
export const fontsAreLoaded = loadFonts()
