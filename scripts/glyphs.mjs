// Writes packages/ui-kit/atoms/icon/glyphs.ts: the outlines of the symbols that the application takes from the icon
// collection. To add one, name its file here and run `node scripts/glyphs.mjs`.
import { readFileSync, writeFileSync } from 'node:fs'
import { optimize } from 'svgo'

const regular = `
  arrow-left arrow-right arrows-in-simple arrows-out-simple bell bluetooth book-open bowl-food brain bug calendar-check
  camera-plus camera-rotate caret-down caret-right carrot chart-pie-slice chat-centered-text chat-circle check
  clipboard-text dots-three-vertical download-simple first-aid-kit flashlight gauge house info lightbulb magnifying-glass
  microphone microphone-slash newspaper paw-print pencil-simple phone pill plus seal-percent shield-plus speaker-high
  speedometer square star stethoscope storefront tag tooth trash user-circle video-camera video-camera-slash warning x
  x-circle circle app-store-logo google-play-logo`
/**
 * A name may stand in both lists: the ending Fill keeps the exports apart, as in house and
 * houseFill.
 */
const fill = `
  calendar-check caret-down check-circle check-square circle flashlight house paper-plane-right paw-print phone phone-disconnect play
  radio-button star user-circle warning`

/**
 * The lists begin with a line break, so without trim the first name would be empty. Sorting keeps
 * the written file the same when a list is merely rearranged.
 */
const names = list => list.trim().split(/\s+/).sort()
/**
 * Turns arrows-in-simple into arrowsInSimple, as an export's name can't have a hyphen.
 */
const camelCase = name => name.replace(/-(\w)/g, (_, letter) => letter.toUpperCase())

/** One path is all that a symbol consists of. A tenth of its 256 units is finer than any screen. */
const outline = file => {
  const svg = readFileSync(`node_modules/@phosphor-icons/core/assets/${file}.svg`, 'utf8')
  // Shapes such as circles become paths and paths are merged where possible, because only the d of
  // a single path is kept.
  const { data } = optimize(svg, { floatPrecision: 1, plugins: ['preset-default', 'convertShapeToPath', 'mergePaths'] })
  // The space before d keeps out attributes that merely end in that letter, such as id.
  const [path, ...others] = [...data.matchAll(/ d="([^"]+)"/g)].map(match => match[1])
  if (!path || others.length > 0) throw new Error(`${file} is not one path`)
  return path
}

const lines = [
  ...names(regular).map(name => `export const ${camelCase(name)} = '${outline(`regular/${name}`)}'`),
  ...names(fill).map(name => `export const ${camelCase(name)}Fill = '${outline(`fill/${name}-fill`)}'`),
]
const flags = ['de', 'dk', 'fi', 'gb', 'no', 'se', 'us'].map(code => {
  const svg = readFileSync(`node_modules/circle-flags/flags/${code}.svg`, 'utf8')
  // Takes what the masked group holds and leaves the mask behind. The match runs to the last
  // closing g, so groups inside stay whole.
  return `export const ${code} = '${svg.match(/<g mask="[^"]+">(.*)<\/g>/)[1]}'`
})

// Both files are written after all symbols and flags have been read, so a failure above leaves
// them as they were.
writeFileSync(
  'packages/ui-kit/atoms/icon/flags.ts',
  `// Written by scripts/glyphs.mjs. On a grid of 512 units, to be cut round; their licence: circle-flags.txt beside this file.\n${flags.join('\n')}\n`,
)
writeFileSync(
  'packages/ui-kit/atoms/icon/glyphs.ts',
  `// Written by scripts/glyphs.mjs. On a grid of 256 units; their licence: phosphor-icons.txt beside this file.\n${lines.join('\n')}\n`,
)
