import { fontFiles } from '~/packages/theme/font-files/running'

const PATIENCE_MS = 100
const COMMON_FONTS = ['Helvetica Neue', 'Roboto', 'Arial', 'Liberation Sans'].map(name => `local('${name}')`).join()

/**
 * Waits a moment, so that text seldom changes its font before the owner's eyes. On a slow network a common font
 * stands in until the edition's own arrive.
 */
export const loadFonts = async () => {
  // A family holds one weight: asked for a heavier one, the browser would smear it.
  document.documentElement.style.setProperty('font-synthesis', 'none')

  const arrivals = Object.entries(fontFiles).map(async ([family, file]) => {
    const standIn = new FontFace(family, COMMON_FONTS)
    document.fonts.add(standIn)
    document.fonts.add(await new FontFace(family, `url(${file})`).load())
    document.fonts.delete(standIn)
  })
  await Promise.race([Promise.allSettled(arrivals), new Promise(resolve => setTimeout(resolve, PATIENCE_MS))])
}
