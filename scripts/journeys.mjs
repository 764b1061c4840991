// Builds the editions as their developers see them, then sends Chromium through them.
//   npm run journeys sign-in                    the journeys whose file name contains a text
//   EDITIONS=quilmar,wenlo npm run journeys     in some of the editions only
import { spawn } from 'node:child_process'
import { availableParallelism } from 'node:os'
import { editionIds, expoEnvironment } from './expo.mjs'

const editions = process.env.EDITIONS?.split(',') ?? editionIds

const run = (program, words, env) =>
  new Promise((resolve, reject) => {
    const child = spawn(program, words, { env: { ...expoEnvironment, EXPO_PUBLIC_ENV: 'development', ...env } })
    let output = ''
    for (const stream of [child.stdout, child.stderr]) stream.on('data', text => (output += text))
    child.on('close', code => (code === 0 ? resolve() : reject(new Error(output))))
  })

/** A build keeps two to three cores busy. */
const buildAll = async () => {
  const waiting = [...editions]
  const buildNext = async () => {
    for (let edition = waiting.shift(); edition; edition = waiting.shift())
      await run('node', ['scripts/build.mjs', 'web'], { FLAVOUR: edition })
  }
  await Promise.all(Array.from({ length: Math.max(1, Math.floor(availableParallelism() / 3)) }, buildNext))
}

await buildAll()
const journeys = spawn('node_modules/.bin/playwright', ['test', ...process.argv.slice(2)], { stdio: 'inherit' })
journeys.on('close', code => (process.exitCode = code ?? 1))
