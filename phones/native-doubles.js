// Doubles of the native parts. `native` notes what the application asks of them, and says what they tell.
const { generateKeyPairSync, getRandomValues, randomUUID, sign } = require('node:crypto')
const { NativeModules, Platform, TurboModuleRegistry } = require('react-native')

/**
 * The state that the doubles share with the tests. `asked` holds a list per ask, the name first
 * and then the arguments, in order of time. `files` is keyed by file address or blob id, and
 * `openedBy` holds the link, message or calls that started the application.
 */
const native = {
  asked: [],
  files: new Map(),
  secrets: new Map(),
  openedBy: {},
  service: undefined,
  permission: 'denied',
  isConfirmed: true,
}
// Tests can't import this object from a setup file that exports nothing, so `owner-hands.ts` takes
// it from the global scope.
globalThis.native = native

/**
 * Makes a double that writes down its arguments and resolves to a fixed answer. `note('getToken',
 * 'push-token')`, called with 'a', adds ['getToken', 'a'] to `asked` and resolves to 'push-token'.
 */
const note =
  (name, answer) =>
  (...given) => {
    native.asked.push([name, ...given])
    return Promise.resolve(answer)
  }

/** Takes every call and answers nothing, but for what it knows. */
const silent = (known = {}) =>
  new Proxy(known, {
    // `then` has to stay undefined, or awaiting the double would take it for a promise that never
    // settles. Symbols are left out too, because the language itself looks them up, for example
    // when converting to text.
    get: (_, name) => known[name] ?? (typeof name === 'symbol' || name === 'then' ? undefined : () => undefined),
  })

/**
 * The private key of the owner, from `createKeys` until `deleteKeys`. Whether it is set is also
 * what `getKeyAttributes` reports.
 */
let ownerKey

/** An iPhone doesn't tell a signature that the owner cancelled from one that failed. */
const cancelCode = Platform.OS === 'ios' ? 'SIGNATURE_CREATION_FAILED' : 'USER_CANCELED'

/**
 * Signs with the real key, so that a signature can be verified with the public half that
 * `createKeys` gave out. A refusal is a result with an error code, not a rejected promise.
 */
const signAsOwner = async (_alias, text) =>
  native.isConfirmed
    ? { success: true, signature: sign('sha256', Buffer.from(text), ownerKey).toString('base64') }
    : { success: false, errorCode: cancelCode }

const remoteConfig = { constants: { fetchTimeout: 2, minimumFetchInterval: 43_200, values: {} } }

/**
 * The function has to be taken out before it is replaced, or the new one would call itself without
 * end. Both version fields are set because Android reads the number `Version` and iOS the text
 * `osVersion`.
 */
const { getConstants } = NativeModules.PlatformConstants
NativeModules.PlatformConstants.getConstants = () => ({ ...getConstants(), Version: 36, osVersion: '26.0' })

// The modules are put into the existing object, before a test file loads the application, so code
// that reads `NativeModules` finds the doubles.
Object.assign(NativeModules, {
  Adjust: silent(),
  AdjustEventEmitter: silent(),
  BlobModule: silent(),
  BrazeReactBridge: silent(),
  ReactNativeBiometrics: {
    isSensorAvailable: async () => ({ available: true, biometryType: 'FaceID' }),
    authenticateWithOptions: async () => ({ success: true }),
    getKeyAttributes: async () => ({ exists: !!ownerKey }),
    // A new pair takes the place of the last one. Only the public half leaves, as base64 of its
    // DER form.
    createKeys: async () => {
      const { publicKey, privateKey } = generateKeyPairSync('ec', { namedCurve: 'P-256' })
      ownerKey = privateKey
      return { publicKey: publicKey.export({ type: 'spki', format: 'der' }).toString('base64') }
    },
    // The assignment yields undefined, so one expression drops the key and makes `success` true.
    deleteKeys: async () => ({ success: !(ownerKey = undefined) }),
    verifyKeySignatureWithEncoding: signAsOwner,
    verifyKeySignatureWithOptions: signAsOwner,
  },
  FileReaderModule: {
    // Finds the bytes by the id that `unstable_createBlobData` gave out; an unknown id rejects.
    readAsDataURL: async ({ blobId, type }) => `data:${type};base64,${native.files.get(blobId).toString('base64')}`,
  },
  HeadlessJsTaskSupport: { notifyTaskFinished: note('taskDone') },
  InCallManager: silent(),
  NotifeeApiModule: silent({
    getConstants: () => ({ ANDROID_API_LEVEL: 36 }),
    cancelAllNotifications: note('cancelAllCalls'),
    cancelAllNotificationsWithIds: note('cancelCall'),
    displayNotification: note('call'),
    // Worked out from the log: what has been displayed since `asked` was last emptied. Cancelling
    // takes nothing out of it.
    getDisplayedNotifications: async () => native.asked.filter(([name]) => name === 'call').map(([, shown]) => shown),
  }),
  RNCallKeep: silent({
    // Calls that came before the application listened wait in `openedBy.calls` until the
    // application clears them.
    getInitialEvents: async () => native.openedBy.calls ?? [],
    clearInitialEvents: () => delete native.openedBy.calls,
    endCall: note('declineCall'),
    endAllCalls: note('endAllCalls'),
    reportEndCallWithUUID: note('endCall'),
  }),
  RNVoipPushNotificationManager: silent(),
  SettingsManager: { getConstants: () => ({ settings: {} }), setValues: note('settings') },
  StatusBarManager: silent({ getConstants: () => ({ HEIGHT: 50 }), setStyle: note('clock') }),
  RNCDatePicker: { open: async ({ value }) => ({ action: 'dateSetAction', timestamp: value, utcOffset: 0 }) },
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
    // Null means that no notification started the application.
    getInitialNotification: () => Promise.resolve(native.openedBy.message ?? null),
    signalBackgroundMessageHandlerSet: () => {},
    completeNotificationProcessing: note('messageDone'),
  },
  RNPermissions: {
    // The checks answer with what the test has set, while the requests below are granted without
    // changing it. After a granted request a check therefore still says 'denied' if the test left
    // it so.
    check: async () => native.permission,
    checkNotifications: async () => ({ status: native.permission }),
    request: note('permission', 'granted'),
    requestNotifications: note('permission', { status: 'granted' }),
  },
})

// `getEnforcing` would throw for a module that isn't there. With a silent one in its place,
// libraries can load without a double of their own.
TurboModuleRegistry.getEnforcing = name => TurboModuleRegistry.get(name) ?? silent()

performance.mark = () => {}

/**
 * Taken before the network code of React Native is loaded below, which brings classes of the same
 * names. `SentRequest` carries requests to the service, and `Response` is put back afterwards.
 */
const { Request: SentRequest, Response } = globalThis

/**
 * The response that `expo/fetch` reads from. It has no `answer` until `NativeRequest.start` has
 * finished, so status, headers and body can be read only after that.
 */
class NativeResponse extends globalThis.expo.SharedObject {
  get status() {
    return this.answer.status
  }
  /**
   * Spreading the headers gives pairs of name and value.
   */
  get _rawHeaders() {
    return [...this.answer.headers]
  }
  /**
   * Gives the whole body as a single piece, so nothing arrives bit by bit here.
   */
  async startStreaming() {
    return new Uint8Array(await this.answer.arrayBuffer())
  }
  text() {
    return this.answer.text()
  }
}

class NativeRequest extends globalThis.expo.SharedObject {
  constructor(response) {
    super()
    this.response = response
  }
  /**
   * Resolves when the service has answered, with the answer placed in the response given to the
   * constructor. Without a service it rejects, which is how a test plays a phone with no network.
   */
  async start(url, settings, body) {
    if (!native.service) throw new Error('The Internet connection appears to be offline.')
    this.response.answer = await native.service(new SentRequest(url, { ...settings, body }))
  }
  cancel() {}
}

class VideoPlayer extends globalThis.expo.SharedObject {
  pause = note('pause')
  replace() {}
}

Object.assign(globalThis.expo.modules, {
  ExpoFetchModule: {
    NativeRequest,
    NativeResponse,
    unstable_createBlobData: async bytes => {
      const id = randomUUID()
      native.files.set(id, Buffer.from(bytes))
      return id
    },
  },
  ExpoVideo: { VideoPlayer },
})
globalThis.expo.reloadAppAsync = note('restart')
// Above them a phone's requests are JavaScript. Only the service still answers with this machine's `Response`.
globalThis.fetch = undefined
// This polyfill sets its globals only where no `fetch` exists, so the line above has to clear it
// first. The assignment below then puts the `fetch` of Expo on top.
require('react-native/Libraries/Network/fetch')
Object.assign(globalThis, {
  fetch: require('expo/fetch').fetch,
  Response,
  Blob: require('react-native/Libraries/Blob/Blob').default,
  FileReader: require('react-native/Libraries/Blob/FileReader').default,
})

// Unlike `mock`, `doMock` is not lifted to the top of the file. The factories may therefore use
// `note` and `native` from above, but only modules loaded after these calls get the doubles.
jest.doMock('expo-crypto', () => ({ getRandomValues, randomUUID }))
jest.doMock('expo-notifications', () => ({
  AndroidImportance: {},
  addNotificationResponseReceivedListener: () => ({ remove: () => {} }),
  clearLastNotificationResponse: () => {},
  dismissAllNotificationsAsync: note('clearNotifications'),
  getLastNotificationResponse: () => null,
  scheduleNotificationAsync: note('notification'),
  setNotificationChannelAsync: note('channel'),
  setNotificationHandler: () => {},
}))
jest.doMock('expo-secure-store', () => ({
  // A name that was never stored gives null, not undefined.
  getItemAsync: name => Promise.resolve(native.secrets.get(name) ?? null),
  setItemAsync: (name, secret) => Promise.resolve(void native.secrets.set(name, secret)),
  deleteItemAsync: name => Promise.resolve(void native.secrets.delete(name)),
}))
jest.doMock('expo-file-system', () => ({
  Paths: { cache: { uri: 'file:///' } },
  Directory: class {
    exists = true
    create() {}
    constructor(_parent, name) {
      this.name = name
      this.delete = () => void native.asked.push(['deleteFolder', name])
    }
  },
  File: class {
    exists = true
    constructor(place, name) {
      this.uri = name ? `file:///${place.name}/${name}` : place
      // Decoding by the given encoding stores base64 text as the bytes it stands for.
      this.write = (content, { encoding }) => void native.files.set(this.uri, Buffer.from(content, encoding))
      this.delete = () => void native.files.delete(this.uri)
    }
  },
}))
jest.doMock('expo-sharing', () => ({
  // The content is copied into the log as text at the moment of sharing, so a test can still read
  // it after the application has deleted the file.
  shareAsync: async address => void native.asked.push(['share', address, String(native.files.get(address))]),
}))
jest.doMock('expo-linking', () => ({
  ...jest.requireActual('expo-linking'),
  collectManifestSchemes: () => [],
  // Null means that no link opened the application.
  getLinkingURL: () => native.openedBy.link ?? null,
}))
jest.doMock('expo-splash-screen', () => ({
  setOptions: () => {},
  preventAutoHideAsync: async () => true,
  hide: note('hideLaunchScreen'),
}))
jest.doMock('react-native-mmkv', () => ({
  createMMKV: () => {
    // Each store gets a map of its own, so equal names in two stores don't meet.
    const values = new Map()
    // One reader serves texts and booleans alike, because the map keeps values in the type they
    // were given in.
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
jest.doMock('react-native-reanimated', () => {
  const mock = jest.requireActual('react-native-reanimated/mock')
  // `makeMutable` is served by the mock's `useSharedValue`. Reduced motion is reported throughout,
  // so components that ask for it can leave out their animations.
  return { ...mock, makeMutable: mock.useSharedValue, useReducedMotion: () => true }
})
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

/**
 * Nothing is laid out in these tests, so the list is told fixed sizes. With 844 for the list and
 * 80 for a row, eleven rows begin within the visible part.
 */
const sizes = height => () => ({ x: 0, y: 0, width: 390, height })
const measureLayout = '@shopify/flash-list/dist/recyclerview/utils/measureLayout'
jest.doMock(measureLayout, () => ({
  ...jest.requireActual(measureLayout),
  measureParentSize: sizes(844),
  measureFirstChildLayout: sizes(844),
  measureItemLayout: sizes(80),
}))

// What the application still waits for when the tests have ended must not keep them waiting.
for (const name of ['setTimeout', 'setInterval']) {
  const start = globalThis[name]
  // Timers of a second or more are detached, so Node may exit without waiting for them, though
  // they still fire while it runs. Shorter ones, such as the 10 ms in `happen`, keep their hold.
  globalThis[name] = (work, milliseconds, ...given) => {
    const timer = start(work, milliseconds, ...given)
    return milliseconds >= 1000 ? timer.unref() : timer
  }
}
process.env.EXPO_PUBLIC_FIREBASE = '1'
