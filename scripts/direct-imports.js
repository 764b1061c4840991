// Each feature and package has an index that names what it hands over. Imported as written, an index brings along
// all that it names, and so the page's first script would grow with every feature. In releases each import leads
// straight to the file that has the thing: `import { Button } from '~/packages/ui-kit'` to the button's own file.
const { existsSync, readdirSync, readFileSync, statSync } = require('node:fs')
const { dirname, join, relative, resolve } = require('node:path')
const { parse } = require('@babel/core')

const root = resolve(__dirname, '..')
const isFile = path => existsSync(path) && statSync(path).isFile()

/** The path of an index that has one form for all platforms, or nothing. */
const findIndex = path => {
  const index = join(path, 'index.ts')
  const hasOtherForms = ['web', 'native', 'ios', 'android'].some(form =>
    ['ts', 'tsx'].some(ending => isFile(join(path, `index.${form}.${ending}`))),
  )
  return !isFile(`${path}.ts`) && !isFile(`${path}.tsx`) && isFile(index) && !hasOtherForms ? index : undefined
}

const readExports = index => {
  const options = { filename: index, babelrc: false, configFile: false, parserOpts: { plugins: ['typescript'] } }
  const names = new Map()
  for (const { type, exportKind, source, specifiers } of parse(readFileSync(index, 'utf8'), options).program.body) {
    if (type === 'ImportDeclaration' && specifiers.length === 0)
      throw new Error(`${index} imports ${source.value}, which no release would run: import it where it is needed`)
    if (type !== 'ExportNamedDeclaration' || exportKind === 'type' || !source?.value.startsWith('.')) continue
    for (const { type, exportKind, local, exported } of specifiers)
      if (type === 'ExportSpecifier' && exportKind !== 'type')
        names.set(exported.name, { path: resolve(dirname(index), source.value), name: local.name })
  }
  return names
}

const indexes = new Map()

/** Where a name that `path` hands over is defined. */
const findOrigin = (path, name) => {
  const index = findIndex(path)
  if (!index) return { path, name }
  if (!indexes.has(index)) indexes.set(index, readExports(index))
  const origin = indexes.get(index).get(name)
  return origin ? findOrigin(origin.path, origin.name) : { path, name }
}

const pathOf = (source, filename) => {
  if (source.startsWith('~/')) return join(root, source.slice(2))
  return source.startsWith('.') ? resolve(dirname(filename), source) : undefined
}

module.exports = ({ types }) => ({
  visitor: {
    Program(program, { filename }) {
      for (const statement of program.get('body')) {
        if (!statement.isImportDeclaration() || statement.node.importKind === 'type') continue
        const path = pathOf(statement.node.source.value, filename)
        if (!path || !findIndex(path)) continue

        const others = []
        const direct = []
        for (const specifier of statement.node.specifiers) {
          const isNamed = types.isImportSpecifier(specifier) && specifier.importKind !== 'type'
          const origin = isNamed ? findOrigin(path, specifier.imported.name) : { path }
          if (origin.path === path) others.push(specifier)
          else {
            specifier.imported = types.identifier(origin.name)
            const source = `~/${relative(root, origin.path)}`
            direct.push(types.importDeclaration([specifier], types.stringLiteral(source)))
          }
        }
        if (direct.length === 0) continue
        if (others.length > 0) direct.unshift(types.importDeclaration(others, statement.node.source))
        statement.replaceWithMultiple(direct)
      }
      program.scope.crawl()
    },
  },
})

/** What the bundler's cache of translated files depends on: it can't know that they follow the indexes. */
module.exports.readIndexes = () =>
  ['packages', 'src'].flatMap(folder =>
    readdirSync(join(root, folder), { recursive: true })
      .filter(name => /(^|\/)index\.ts$/.test(name))
      .sort()
      .map(name => readFileSync(join(root, folder, name), 'utf8')),
  )
