// Runs a phone's release bundle with nothing around it but the language, the engine's few additions and doubles for what
// is native, up to the first screen. It finds what only a browser or Node has.
//   node phones/run-bundle.js <bundle> <a text of the first screen>
const { readFileSync } = require('node:fs')
const { createContext, runInContext } = require('node:vm')

const [, , bundle, expected] = process.argv
/**
 * The context's global object starts with the language's own built-ins alone. A bundle that
 * reaches for `document`, `process` or `require` therefore fails here instead of finding Node's.
 */
const world = createContext(Object.create(null))
const inWorld = source => runInContext(source, world)
const shown = []
/**
 * Gathered and not printed at once: `fail` prints them beneath its reason, and a run that succeeds
 * stays silent.
 */
const failures = []

// What the phones' engine lacks
inWorld(`
  for (const name of ['WebAssembly', 'SharedArrayBuffer', 'Atomics', 'Iterator']) delete globalThis[name]
  for (const name of ['PluralRules', 'ListFormat', 'RelativeTimeFormat', 'DisplayNames', 'Segmenter', 'Locale'])
    delete Intl[name]
  for (const name of ['groupBy', 'withResolvers', 'try', 'fromAsync'])
    for (const type of [Object, Map, Promise, Array]) delete type[name]
`)

const size = { width: 390, height: 844, scale: 3, fontScale: 1 }
const insets = { top: 47, bottom: 34, left: 0, right: 0 }
const frame = { x: 0, y: 0, width: size.width, height: size.height }
const constants = {
  PlatformConstants: { reactNativeVersion: { major: 0, minor: 86, patch: 0 }, Version: 34, osVersion: '18' },
  DeviceInfo: { Dimensions: { window: size, screen: size } },
  RNCSafeAreaContext: { initialWindowMetrics: { frame, insets } },
}
/**
 * Each call closes over a Map of its own, so two stores made by the bundle share no keys, and
 * nothing outlives the run.
 */
const memory = () => {
  const entries = new Map()
  return {
    set: (key, value) => entries.set(key, value),
    getString: key => entries.get(key),
    getBoolean: key => entries.get(key),
    getAllKeys: () => [...entries.keys()],
    addOnValueChangedListener: () => ({ remove() {} }),
  }
}
const storage = { createMMKV: memory, initializeMMKV() {}, getBaseDirectory: () => '', getAppGroupDirectory() {} }
const modules = {
  NativeMicrotasksCxx: { queueMicrotask },
  ExceptionsManager: { reportException: ({ message, stack }) => say(message, JSON.stringify(stack?.slice(0, 5))) },
  RNCNetInfo: { getCurrentState: async () => ({ type: 'wifi', isConnected: true, isInternetReachable: true }) },
  PlatformLocalStorage: {
    // Answers as an empty storage does: for the keys a and b, `done` gets no error and [[a, null],
    // [b, null]].
    multiGet: (keys, done) =>
      done(
        undefined,
        keys.map(key => [key, null]),
      ),
    multiSet: (_, done) => done(),
    multiRemove: (_, done) => done(),
  },
  NitroModules: {
    // The proxy appears in the world only once the bundle calls `install`; `void` keeps the
    // assigned object from becoming the answer.
    install: () => void (world.NitroModulesProxy = { createHybridObject: () => storage, hasHybridObject: () => true }),
  },
  ExponentConstants: { manifest: '{"name":"app","slug":"app","extra":{"appId":"app"}}', executionEnvironment: 'bare' },
  ExpoFontLoader: { getLoadedFonts: () => [], loadAsync: async () => {} },
  ExpoLocalization: {
    getLocales: () => [{ languageTag: 'en-GB', languageCode: 'en', regionCode: 'GB' }],
    getCalendars: () => [{ timeZone: 'Europe/London' }],
  },
  ExpoAsset: { downloadAsync: async address => address },
  ExpoSecureStore: { getValueWithKeyAsync: async () => null },
}

/** A native module answers every call; those without a double above answer nothing. */
const lifeless = (name, base = {}) =>
  new Proxy(Object.assign(base, modules[name]), {
    has: () => true,
    get: (module, key) => {
      // `then` must stay undefined, or awaiting a module would take it for a promise that never
      // settles. `toJSON` stays out so that `JSON.stringify` doesn't call a double.
      if (key in module || typeof key !== 'string' || key === 'then' || key === 'toJSON') return module[key]
      const answer = key === 'getConstants' ? (constants[name] ?? {}) : undefined
      // A name with a capital gets a class, since the bundle may extend or construct it: `File`
      // becomes a class, `getItem` a function that returns undefined. Storing it gives the same
      // one at the next access. `world.expo` is read only then, after the globals below are set.
      module[key] = /^[A-Z]/.test(key) ? class extends world.expo.SharedObject {} : () => answer
      return module[key]
    },
  })
const remembered = create => {
  const made = {}
  // Makes a module at its first access and hands out the same one afterwards. An absent name gives
  // null or undefined, which `??=` doesn't count as made, so `create` simply runs again.
  return new Proxy(made, { get: (_, name) => (typeof name === 'string' ? (made[name] ??= create(name)) : undefined) })
}
const absent = /Updates|DevLauncher|DevMenu|ExpoGo|DomWebView|AppMetrics|ExpoObserve/
const turboModules = remembered(name => (absent.test(name) ? null : lifeless(name)))

class EventEmitter {
  addListener() {
    return { remove() {} }
  }
  removeAllListeners() {}
  emit() {}
}
class SharedObject extends EventEmitter {
  release() {}
}
class NativeModule extends EventEmitter {}
/**
 * The fresh `NativeModule` beneath each double supplies `addListener` and its kin, which
 * `lifeless` finds with `in` and leaves as they are.
 */
const expoModules = remembered(name => (absent.test(name) ? undefined : lifeless(name, new NativeModule())))

const say = (...words) => failures.push(words.map(word => word?.stack ?? String(word)).join(' '))
const quiet = () => {}
const callable = {}

Object.assign(world, {
  global: inWorld('globalThis'),
  console: { log: quiet, info: quiet, debug: quiet, warn: quiet, trace: quiet, error: say },
  nativeLoggingHook: (message, level) => level >= 3 && failures.push(message),
  nativePerformanceNow: () => performance.now(),
  HermesInternal: { getRuntimeProperties: () => ({}), hasPromise: () => true, useEngineQueue: () => true },
  RN$Bridgeless: true,
  RN$enableMicrotasksInReact: true,
  // Keeps the loader without calling it; the last line of the script calls the one for
  // `AppRegistry`.
  RN$registerCallableModule: (name, load) => (callable[name] = load),
  ...{ setTimeout, clearTimeout, setInterval, clearInterval, setImmediate, clearImmediate, queueMicrotask },
  ...{ btoa, atob, TextEncoder },
  requestAnimationFrame: step => setTimeout(() => step(performance.now()), 16),
  cancelAnimationFrame: clearTimeout,
  requestIdleCallback: work => setTimeout(() => work({ didTimeout: false, timeRemaining: () => 50 }), 1),
  cancelIdleCallback: clearTimeout,
  __turboModuleProxy: name => turboModules[name],
  nativeModuleProxy: turboModules,
  expo: {
    EventEmitter,
    SharedObject,
    SharedRef: SharedObject,
    NativeModule,
    modules: expoModules,
    getViewConfig: quiet,
  },
})

let sendEvent
world.nativeFabricUIManager = new Proxy(
  {
    registerEventHandler: handler => (sendEvent = handler),
    createNode: (_, name, root, props, handle) => {
      // Deferred, so that the event comes after `createNode` has returned and not in the middle of
      // React's rendering.
      if (name === 'RNCSafeAreaProvider') setTimeout(() => sendEvent(handle, 'topInsetsChange', { frame, insets }))
      if (name === 'RCTRawText') shown.push(props.text)
      // Compares whole texts, as `shown` is an array: "Choose" doesn't match "Choose a country".
      // The run succeeds as soon as a node with the text is created.
      if (shown.includes(expected)) process.exit(0)
      return { name, props }
    },
    cloneNodeWithNewProps: node => ({ ...node }),
  },
  { get: (manager, key) => manager[key] ?? (typeof key === 'string' ? () => ({}) : undefined) },
)

const fail = reason => {
  console.error(`${bundle} doesn't show "${expected}": ${reason}\nIt shows: ${shown.join(', ') || 'nothing'}`)
  console.error(failures.join('\n'))
  process.exit(1)
}
process.on('uncaughtException', error => fail(error.stack ?? error))
// A rejection is only noted, since the first screen may still appear; an uncaught exception ends
// the run.
process.on('unhandledRejection', say)
// This timer also keeps the process alive. With nothing left to do, Node would end with code 0, as
// if the text had appeared.
setTimeout(() => fail('it took more than two minutes'), 120_000)

// Needs all the globals above in place, because the bundle reads them while it is evaluated.
// `filename` makes stack traces name the bundle.
runInContext(readFileSync(bundle, 'utf8'), world, { filename: bundle })
callable.AppRegistry().runApplication('main', { rootTag: 11, initialProps: {}, fabric: true })
