import { readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs'
import { join } from 'node:path'

/**
 * What a module needs stands at its end: `__d(…,12,[3,4]);`, or `{"0":3,"paths":{"4":…}}` where some are fetched later.
 * One that can't be read would be missing on some screen, so the build ends there.
 */
const readModule = code => {
  const [, id, needs] = code.match(/,(\d+),(\[[\d,]*\])\);\s*$/) ?? code.match(/^.*,(\d+),(\{"0":.*\})\);\s*$/s) ?? []
  if (!id) throw new Error(`This module of the bundle can't be read: …${code.slice(-200)}`)
  const { paths = {}, ...map } = { ...JSON.parse(needs) }
  return { id: Number(id), code, needs: Object.values(map).filter(need => !(need in paths)) }
}

/** Each module begins on a line of its own; most are one line long. */
const readModules = file =>
  readFileSync(file, 'utf8')
    .split(/\n(?=__d\()/)
    .map(readModule)

/**
 * Expo puts all that two screens share into one file, which the page loads at its start: it would grow with every
 * feature. Here each screen's own file gets what it needs of it, and the page goes without. A module that comes twice
 * is defined once.
 */
export const moveSharedCodeToScreens = root => {
  const page = readFileSync(join(root, 'index.html'), 'utf8')
  const [tag, sharedFile] = page.match(/<script src="([^"]*\/__common-[^"]*)" defer><\/script>/) ?? []
  if (!tag) return
  const shared = new Map(readModules(join(root, sharedFile)).map(module => [module.id, module]))

  const folder = join(root, sharedFile, '..')
  for (const name of readdirSync(folder).filter(name => name.endsWith('.js') && !page.includes(name))) {
    const file = join(folder, name)
    const needed = new Set()
    const collect = ({ needs }) => {
      for (const module of needs.map(id => shared.get(id))) {
        if (!module || needed.has(module)) continue
        needed.add(module)
        collect(module)
      }
    }
    readModules(file).forEach(collect)
    const code = readFileSync(file, 'utf8')
    writeFileSync(file, [...[...needed].map(({ code }) => code), code].join('\n'))
  }

  rmSync(join(root, sharedFile))
  writeFileSync(join(root, 'index.html'), page.replace(tag, ''))
}
