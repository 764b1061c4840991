// Doubles of the native parts. `native` notes what the application asks of them, and says what they tell.
const { NativeModules, TurboModuleRegistry } = require('react-native')

const native = { asked: [], secrets: new Map(), openedBy: {} }
globalThis.native = native

const note =
  (name, answer) =>
  (...given) => {
    native.asked.push([name, ...given])
    return Promise.resolve(answer)
  }

/** Takes every call and answers nothing, but for what it knows. */
const silent = (known = {}) =>
  new Proxy(known, {
    get: (_, name) => known[name] ?? (typeof name === 'symbol' || name === 'then' ? undefined : () => undefined),
  })

const remoteConfig = { constants: { fetchTimeout: 2, minimumFetchInterval: 43_200, values: {} } }

Object.assign(NativeModules, {
  Adjust: silent(),
  AdjustEventEmitter: silent(),
  BrazeReactBridge: silent(),
  RNFBAppModule: silent({
    NATIVE_FIREBASE_APPS: [{ appConfig: { name: '[DEFAULT]' }, options: { messagingSenderId: '1' } }],
    FIREBASE_RAW_JSON: '{}',
  }),
  RNFBAnalyticsModule: { logEvent: note('event'), setUserProperty: note('property') },
  RNFBPerfModule: { startHttpMetric: note('startHttpMetric'), stopHttpMetric: note('stopHttpMetric') },
  RNFBConfigModule: {
    setConfigSettings: note('configSettings', remoteConfig),
    setDefaults: note('configDefaults', remoteConfig),
    fetchAndActivate: note('fetchConfig', remoteConfig),
  },
  RNFBMessagingModule: {
    getToken: note('getToken', 'push-token'),
    deleteToken: note('deleteToken'),
    getInitialNotification: () => Promise.resolve(native.openedBy.message ?? null),
    signalBackgroundMessageHandlerSet: () => {},
    completeNotificationProcessing: note('messageDone'),
  },
})

TurboModuleRegistry.getEnforcing = name => TurboModuleRegistry.get(name) ?? silent()

jest.doMock('expo-notifications', () => ({
  AndroidImportance: {},
  addNotificationResponseReceivedListener: () => ({ remove: () => {} }),
  clearLastNotificationResponse: () => {},
  getLastNotificationResponse: () => null,
  scheduleNotificationAsync: note('notification'),
  setNotificationChannelAsync: note('channel'),
  setNotificationHandler: () => {},
}))
jest.doMock('expo-secure-store', () => ({
  getItemAsync: name => Promise.resolve(native.secrets.get(name) ?? null),
  setItemAsync: (name, secret) => Promise.resolve(void native.secrets.set(name, secret)),
  deleteItemAsync: name => Promise.resolve(void native.secrets.delete(name)),
}))
jest.doMock('expo-linking', () => ({
  ...jest.requireActual('expo-linking'),
  collectManifestSchemes: () => [],
  getLinkingURL: () => native.openedBy.link ?? null,
}))
jest.doMock('expo-video', () => ({ VideoView: 'VideoView' }))
jest.doMock('react-native-mmkv', () => ({
  createMMKV: () => {
    const values = new Map()
    const get = name => values.get(name)
    return {
      getString: get,
      getBoolean: get,
      set: (name, value) => values.set(name, value),
      remove: name => values.delete(name),
      clearAll: () => values.clear(),
      getAllKeys: () => [...values.keys()],
    }
  },
}))
jest.doMock('react-native-worklets', () => jest.requireActual('react-native-worklets/lib/module/mock'))
jest.doMock('react-native-reanimated', () => ({
  ...jest.requireActual('react-native-reanimated/mock'),
  useReducedMotion: () => true,
}))
jest.doMock(
  'react-native-safe-area-context',
  () => jest.requireActual('react-native-safe-area-context/jest/mock').default,
)
jest.doMock('@react-native-async-storage/async-storage', () =>
  jest.requireActual('@react-native-async-storage/async-storage/jest/async-storage-mock'),
)
jest.doMock('@react-native-community/netinfo', () =>
  jest.requireActual('@react-native-community/netinfo/jest/netinfo-mock.js'),
)
require('react-native-gesture-handler/jestSetup')
process.env.EXPO_PUBLIC_FIREBASE = '1'
