// Tells within seconds about what changed since the last commit.
//   npm run check                      the changed files
//   npm run check src/booking App      everything in these folders, whoever changed it
import { execFileSync, spawn } from 'node:child_process'
import { existsSync, mkdirSync } from 'node:fs'
import { relative } from 'node:path'

const cache = 'node_modules/.cache/check'
const folders = process.argv.slice(2)

const unknown = folders.find(folder => !existsSync(folder))
if (unknown) {
  console.error(`There is no folder or file "${unknown}".`)
  process.exit(1)
}

const git = (...words) => execFileSync('git', words, { encoding: 'utf8' }).split('\n').filter(Boolean)
const changed = () => [
  ...git('diff', '--name-only', '--diff-filter=d', 'HEAD'),
  ...git('ls-files', '--others', '--exclude-standard'),
]
const places = folders.length > 0 ? folders : changed()
const code = places.filter(place => folders.length > 0 || /\.(m|c)?[jt]sx?$/.test(place))

const texts = 'packages/localisation/texts/'
/** Every screen reads texts, so nearly every test depends on them; those of the texts themselves tell what is wrong. */
const tested = [...new Set(code.map(file => (file.startsWith(texts) ? `${texts}catalogs.test.ts` : file)))]

// These read everything. What stands between two messages of theirs:
const betweenMessages = { tsc: /\n(?=\S)/, depcruise: '\n', knip: '\n' }

/** What a program says of the given folders: errors elsewhere are somebody's half-written work. */
const ours = (name, output) => {
  const between = betweenMessages[name]
  if (!between || folders.length === 0) return output.trim()
  const paths = folders.map(folder => relative('', folder))
  const isOurs = message => {
    const [file] = message.match(/[\w./-]+\.[cm]?[jt]sx?\b/) ?? []
    return file ? paths.some(path => file.startsWith(path)) : /error\b/i.test(message)
  }
  return output.split(between).filter(isOurs).join('\n')
}

const run = (name, words) =>
  new Promise(resolve => {
    const startedAt = Date.now()
    const child = spawn(`node_modules/.bin/${name}`, words)
    let output = ''
    for (const stream of [child.stdout, child.stderr]) stream.on('data', text => (output += text))
    child.on('close', status => {
      const said = ours(name, output)
      const isGood = status === 0 || (output !== '' && said === '')
      const seconds = ((Date.now() - startedAt) / 1000).toFixed(1)
      console.log(isGood ? `✓ ${name} (${seconds} s)` : `✗ ${name} (${seconds} s)\n${said}`)
      resolve(isGood)
    })
  })

mkdirSync(cache, { recursive: true })
const results = await Promise.all([
  run('tsc', ['--noEmit', '--incremental', '--tsBuildInfoFile', `${cache}/types`, '--pretty', 'false']),
  run('depcruise', ['.']),
  run('knip', ['--no-config-hints']),
  ...(places.length > 0
    ? [run('prettier', ['--check', '--ignore-unknown', '--cache', '--cache-location', `${cache}/format`, ...places])]
    : []),
  ...(code.length > 0
    ? [
        run('eslint', ['--cache', '--cache-location', `${cache}/lint`, '--no-warn-ignored', ...code]),
        run('jest', [
          '-w',
          '2',
          '--silent',
          '--passWithNoTests',
          ...(folders.length > 0 ? folders : ['--findRelatedTests', ...tested]),
        ]),
      ]
    : []),
])
process.exitCode = results.every(Boolean) ? 0 : 1
