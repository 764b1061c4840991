// Builds the editions as their developers see them, then sends Chromium through them.
//   npm run journeys sign-in                    the journeys whose file name contains a text
//   EDITIONS=quilmar,wenlo npm run journeys     in some of the editions only
//   PORT=9180 npm run journeys                  beside other journeys: ports and builds of its own
import { spawn } from 'node:child_process'
import { availableParallelism } from 'node:os'
import { appPortOf, servicePortOf } from '../e2e/addresses.js'
import { chosenFlavours } from '../editions/flavour.js'
import { expoEnvironment } from './expo.mjs'
import { installPackages } from './install.mjs'
import { requireFreePorts } from './ports.mjs'
import { run } from './run.mjs'

const { PORT } = process.env
const DIST = process.env.DIST ?? (PORT ? `dist/journeys-${PORT}` : 'dist/development')

/** A build keeps two to three cores busy. */
const buildAll = () => {
  const waiting = [...chosenFlavours]
  const buildNext = async () => {
    for (let edition = waiting.shift(); edition; edition = waiting.shift())
      await run('node', ['scripts/build.mjs', 'web'], {
        env: { ...expoEnvironment, EXPO_PUBLIC_ENV: 'development', FLAVOUR: edition, DIST },
      })
  }
  return Promise.allSettled(Array.from({ length: Math.max(1, Math.floor(availableParallelism() / 3)) }, buildNext))
}

await requireFreePorts(
  chosenFlavours.flatMap(edition => [appPortOf(edition), servicePortOf(edition)]),
  'pick other ports: PORT=9180 npm run journeys',
)
installPackages()

// Every build has ended before the first failure is told: none goes on alone.
const failure = (await buildAll()).find(({ status }) => status === 'rejected')
if (failure) {
  console.error(failure.reason.message)
  process.exit(1)
}

const journeys = spawn('node_modules/.bin/playwright', ['test', ...process.argv.slice(2)], {
  env: { ...process.env, DIST },
  stdio: 'inherit',
})
journeys.on('close', code => (process.exitCode = code ?? 1))
