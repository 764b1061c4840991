import { readdirSync, readFileSync, renameSync, rmSync, writeFileSync } from 'node:fs'
import { dirname, join } from 'node:path'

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

/** A module that is asked for as `import()`, by a page that doesn't have it, must be told where it lies. */
const addPaths = ({ code, id }, files) =>
  code.replace(new RegExp(`,${id},([[{].*)\\);\\s*$`, 's'), (_, needs) => {
    const { paths, ...map } = { ...JSON.parse(needs) }
    return `,${id},${JSON.stringify({ ...map, paths: { ...paths, ...files } })});`
  })

/**
 * Expo puts all that two screens share into one file, which the page loads at its start: it would grow with every
 * feature. Here each screen's own file gets what it needs of it, and the page goes without. A module that comes twice
 * is defined once.
 */
export const moveSharedCodeToScreens = root => {
  const index = join(root, 'index.html')
  const page = readFileSync(index, 'utf8')
  const [tag, sharedFile, version] = page.match(/<script src="([^"]*\/__common-([^"]*)\.js)" defer><\/script>/) ?? []
  if (!tag) return
  const shared = new Map(readModules(join(root, sharedFile)).map(module => [module.id, module]))
  rmSync(join(root, sharedFile))

  /** All of the shared code that these modules need, and what that needs in turn. */
  const collect = modules => {
    const needed = new Set()
    const add = ({ needs }) => {
      for (const module of needs.map(id => shared.get(id))) {
        if (!module || needed.has(module)) continue
        needed.add(module)
        add(module)
      }
    }
    modules.forEach(add)
    return [...needed].map(({ code }) => code)
  }

  const folder = dirname(sharedFile)
  for (const name of readdirSync(join(root, folder)).filter(name => name.endsWith('.js'))) {
    const file = join(root, folder, name)
    const code = readFileSync(file, 'utf8')
    if (!page.includes(name)) {
      writeFileSync(file, [...collect(readModules(file)), code].join('\n'))
      continue
    }
    // The page's own modules have what they need at once. The rest they fetch later, each from a file of its own.
    const [modules, ...calls] = code.split(/\n(?=__r\()/)
    const addFiles = code => {
      if (!code.startsWith('__d(')) return code
      const module = readModule(code)
      const later = module.needs.filter(id => shared.has(id))
      for (const id of later)
        writeFileSync(join(root, folder, `shared-${id}.js`), collect([{ needs: [id] }]).join('\n'))
      return later.length > 0
        ? addPaths(module, Object.fromEntries(later.map(id => [id, `${folder}/shared-${id}.js`])))
        : code
    }
    writeFileSync(
      file,
      [
        modules
          .split(/\n(?=__d\()/)
          .map(addFiles)
          .join('\n'),
        ...calls,
      ].join('\n'),
    )
  }

  // The files' names still tell what was in them before. So that no browser takes one for the other, their folder has
  // a name that changes with the shared code.
  const versioned = `${folder}-${version}`
  renameSync(join(root, folder), join(root, versioned))
  const files = readdirSync(join(root, versioned)).map(name => join(root, versioned, name))
  writeFileSync(index, page.replace(tag, ''))
  for (const file of [index, ...files.filter(name => name.endsWith('.js'))])
    writeFileSync(file, readFileSync(file, 'utf8').replaceAll(`${folder}/`, `${versioned}/`))
}
