/*
 * Imports the index of each folder in `src` and fails when an export, recognised by the end of its
 * name, is absent from the list where App should have joined it. An export whose name fits no
 * ending in `joins` passes unnoticed.
 */
import { readdirSync } from 'node:fs'
import { join } from 'node:path'
import { dialogRoutes } from './routes/dialog-routes'
import { featureConnections } from './routes/feature-connections'
import { featureRoutes } from './routes/feature-routes'
import { middlewares } from './store/middlewares'
import { rootReducer } from './store/root-reducer'

const { sheetPages = [], chains = {} } = featureConnections
/**
 * An action that no reducer knows, on an undefined state, yields the initial state, whose keys are
 * the slice names.
 */
const slices = Object.keys(rootReducer(undefined, { type: 'start' }))

const valuesOf = (given: unknown) => (typeof given === 'object' ? Object.values(given as object) : [given]) as unknown[]
const keysOf = (given: unknown) => (typeof given === 'object' ? Object.keys(given as object) : []) // else its path tells

/** By the end of its name: what a feature's index hands over, and where App joins it. */
const joins: [RegExp, (given: unknown) => unknown[], readonly unknown[]][] = [
  [/^[A-Z].*Routes$/, valuesOf, featureRoutes],
  [/Dialogs$/, valuesOf, dialogRoutes],
  [/SheetPages$/, valuesOf, sheetPages],
  [/Chains$/, valuesOf, Object.values(chains)],
  [/Middlewares?$/, valuesOf, middlewares],
  [/Reducers?$/, keysOf, slices],
  [/(Reducer|Slice)Path$/, valuesOf, slices],
]

test.each(readdirSync(join(__dirname, '../src')))('App joins all that %s hands over', async feature => {
  const index = (await import(`../src/${feature}/index.ts`)) as Record<string, unknown>
  // Parts are compared by identity, so a route object that was copied while joining counts as
  // forgotten. A lone reducer function has no keys, and `every` on an empty list lets it pass.
  const forgotten = Object.entries(index).filter(([name, given]) =>
    joins.some(
      ([ending, partsOf, joined]) => ending.test(name) && !partsOf(given).every(part => joined.includes(part)),
    ),
  )
  expect(forgotten.map(([name]) => name)).toEqual([])
})
