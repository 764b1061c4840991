// Draws the pictures that each edition's package needs as files, from its sign and colours: npx tsx scripts/app-icons.mjs
import { mkdirSync } from 'node:fs'
import { brand as grelland } from '../packages/ui-kit/atoms/pictures/brands/grelland'
import { brand as quilmar } from '../packages/ui-kit/atoms/pictures/brands/quilmar'
import { brand as rozozedoz } from '../packages/ui-kit/atoms/pictures/brands/rozozedoz'
import { brand as wenlo } from '../packages/ui-kit/atoms/pictures/brands/wenlo'
import { pawHole } from '../packages/ui-kit/atoms/pictures/drawings/paw'
import { rozozedozPalette } from '../packages/theme/palettes/rozozedoz'
import { grellandPalette } from '../packages/theme/palettes/grelland'
import { quilmarPalette } from '../packages/theme/palettes/quilmar'
import { wenloPalette } from '../packages/theme/palettes/wenlo'
import { launchChromium } from './install.mjs'

const editions = {
  quilmar: [quilmar, quilmarPalette],
  quilmarSE: [quilmar, quilmarPalette],
  grelland: [grelland, grellandPalette],
  wenlo: [wenlo, wenloPalette],
  rozozedoz: [rozozedoz, rozozedozPalette],
}

const white = '#ffffff'
const browser = await launchChromium()
const page = await browser.newPage()

/** `share` is how much of the square the drawing takes, on a grid of 100. */
const save = async (path, size, drawing, { share = 1, ground = 'none', corner = 0 } = {}) => {
  const edge = (100 / share - 100) / 2
  const box = `x="${-edge}" y="${-edge}" width="${100 / share}" height="${100 / share}" rx="${(corner * 100) / share}"`
  await page.setViewportSize({ width: size, height: size })
  await page.setContent(
    `<style>body{margin:0}svg{display:block}</style><svg viewBox="${-edge} ${-edge} ${100 / share} ${100 / share}"><rect ${box} fill="${ground}"/>${drawing}</svg>`,
  )
  await page.screenshot({ path, omitBackground: true })
}

for (const [edition, [brand, palette]] of Object.entries(editions)) {
  const folder = `assets/${edition}`
  mkdirSync(folder, { recursive: true })
  const onAccent = brand.sign(white)

  await save(`${folder}/icon.png`, 1024, onAccent, { share: 0.68, ground: palette.accent })
  // Android cuts the edges off as it likes, and lays the drawing over a colour of its own.
  await save(`${folder}/adaptive-icon.png`, 1024, onAccent, { share: 0.44 })
  await save(`${folder}/favicon.png`, 96, onAccent, { share: 0.78, ground: palette.accent, corner: 0.2 })
  await save(`${folder}/splash.png`, 480, brand.sign(palette.accent))
  await save(`${folder}/call-icon.png`, 120, onAccent)
}
await save('assets/ic_stat_default.png', 96, `<path fill="${white}" d="${pawHole}"/>`, { share: 1.6 })
await browser.close()
