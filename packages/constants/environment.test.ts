/*
 * Plays successive starts of the application by loading the constants afresh, and holds that a
 * chosen environment moves the addresses only at the next load.
 */
import type * as Constants from '.'

/** The constants as the next start of the application finds them. */
const start = () => {
  // The callback of `isolateModules` runs at once and its result is dropped, so the module is
  // carried out in a variable.
  let constants: typeof Constants | undefined
  jest.isolateModules(() => {
    constants = jest.requireActual<typeof Constants>('.')
  })
  return constants!
}

const stateOf = ({ Config, isProduction, isSandbox }: typeof Constants) => ({
  isProduction: isProduction(),
  isSandbox: isSandbox(),
  paths: [Config.BASE_URL, Config.IDS_BASE_URL, Config.UNIFIED_WEB_VIEW_URL].map(url => new URL(url).pathname),
})

const production = { isProduction: true, isSandbox: false, paths: ['/', '/identity', '/sign-in'] }
const sandbox = { isProduction: false, isSandbox: true, paths: ['/sandbox', '/sandbox/identity', '/sandbox/sign-in'] }

test('the environment that was chosen counts from the next start, with its addresses', () => {
  // `Config` copies this value while it loads, so it is set before the first start.
  process.env.EXPO_PUBLIC_ENV = 'production'
  const first = start()
  first.setEnvironment(first.ENVIRONMENTS.SANDBOX)
  expect(stateOf(first)).toEqual(production)

  const second = start()
  expect(stateOf(second)).toEqual(sandbox)
  second.setEnvironment(second.ENVIRONMENTS.PRODUCTION)
  expect(stateOf(start())).toEqual(production)
})
