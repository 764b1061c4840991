// Builds the phones' release bundles as Xcode and Gradle do, and runs each up to its first screen.
import { mkdirSync } from 'node:fs'
import { expoEnvironment } from './expo.mjs'
import { run } from './run.mjs'

/**
 * The bundle must be written before it can be run, so the steps wait for each other. If either
 * fails, the promise rejects and the success line isn't printed.
 */
const start = async platform => {
  const folder = `dist/bundles/${platform}`
  mkdirSync(folder, { recursive: true })
  const places = ['--bundle-output', `${folder}/main.js`, '--assets-dest', folder]
  const kind = ['--platform', platform, '--dev', 'false', '--minify', 'false', '--entry-file', 'index.ts']
  const env = { ...expoEnvironment, FLAVOUR: 'quilmar' }
  await run('node_modules/.bin/expo', ['export:embed', ...kind, ...places], { env })
  await run('node', ['phones/run-bundle.js', `${folder}/main.js`, 'Norge'])
  console.log(`${platform}: the first screen shows`)
}

/**
 * Both platforms are built side by side, each in its own folder, and one that fails doesn't cut
 * the other short.
 */
const results = await Promise.allSettled(['ios', 'android'].map(start))
for (const { reason } of results) if (reason) console.error(reason.message)
process.exitCode = results.some(({ reason }) => reason) ? 1 : 0
