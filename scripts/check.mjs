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

/** What a program says, without the type errors of other folders: they are somebody's half-written work. */
const ours = output => {
  const paths = folders.map(folder => relative('', folder))
  const isOurs = message => {
    const [, file] = message.match(/^(\S+)\(\d+,\d+\): error TS/) ?? []
    return !file || paths.length === 0 || paths.some(path => file.startsWith(path))
  }
  return output
    .split(/\n(?=\S)/)
    .filter(isOurs)
    .join('\n')
    .trim()
}

const run = (name, words) =>
  new Promise(resolve => {
    const startedAt = Date.now()
    const child = spawn(`node_modules/.bin/${name}`, words)
    let output = ''
    for (const stream of [child.stdout, child.stderr]) stream.on('data', text => (output += text))
    child.on('close', status => {
      const said = ours(output)
      const isGood = status === 0 || (output !== '' && said === '')
      const seconds = ((Date.now() - startedAt) / 1000).toFixed(1)
      console.log(isGood ? `✓ ${name} (${seconds} s)` : `✗ ${name} (${seconds} s)\n${said}`)
      resolve(isGood)
    })
  })

mkdirSync(cache, { recursive: true })
const results = await Promise.all([
  run('tsc', ['--noEmit', '--incremental', '--tsBuildInfoFile', `${cache}/types`, '--pretty', 'false']),
  ...(places.length > 0
    ? [run('prettier', ['--check', '--ignore-unknown', '--cache', '--cache-location', `${cache}/format`, ...places])]
    : []),
  ...(code.length > 0
    ? [
        run('eslint', ['--cache', '--cache-location', `${cache}/lint`, '--no-warn-ignored', ...code]),
        run('jest', [
          '-w',
          '2',
          '--passWithNoTests',
          ...(folders.length > 0 ? folders : ['--findRelatedTests', ...code]),
        ]),
      ]
    : []),
])
process.exitCode = results.every(Boolean) ? 0 : 1
