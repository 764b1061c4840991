/**
 * Changes both native projects so that a call can ring. The iPhone gets a Swift receiver for call
 * pushes in its AppDelegate, the headers which that Swift needs and two background modes; Android
 * gets a small icon and a notification channel with the ringtone. The steps edit different files
 * and pass the config along, and those that add text first look whether it is already there.
 */
const { IOSConfig, withAppDelegate, withDangerousMod, withInfoPlist } = require('expo/config-plugins')
const { copyFileSync, mkdirSync, readFileSync, writeFileSync } = require('node:fs')
const { join } = require('node:path')
const { insertAfter } = require('./app-delegate')
const { withLinesAfter } = require('./main-application')

/**
 * The receiver below uses these Objective-C classes, which Swift sees only through the bridging
 * header.
 */
const headers = `#import <RNCallKeep/RNCallKeep.h>
#import <RNVoipPushNotification/RNVoipPushNotificationManager.h>
`

/**
 * `start` sets up the call screen before it makes the receiver, and `shared` keeps that receiver
 * alive, as the registry and the observer hold it only weakly. `register` runs at the start and at
 * every change of the user defaults, so it sets the push types only when they differ. For a push,
 * the call is reported first, with PushKit's completion handed along, and React Native is started
 * after that.
 */
const receiver = `
/// Rings on the iPhone's call screen, also while the application is closed. iOS ends one that lets a call's push pass
/// silently.
final class IncomingCalls: NSObject, PKPushRegistryDelegate {
  private static var shared: IncomingCalls?
  private let registry = PKPushRegistry(queue: .main)
  private let factory: ExpoReactNativeFactory
  private let callScreen = RNCallKeep() // from now on it notes what happens until the application listens

  static func start(_ factory: ExpoReactNativeFactory, name: String) {
    RNCallKeep.setup([
      "appName": name, "supportsVideo": true, "includesCallsInRecents": false, "maximumCallsPerCallGroup": 1,
      // Bluetooth and the loudspeaker: the owner looks at the screen.
      "audioSession": ["categoryOptions": 0x4 | 0x20 | 0x8, "mode": "AVAudioSessionModeVideoChat"],
    ])
    shared = IncomingCalls(factory)
  }

  private init(_ factory: ExpoReactNativeFactory) {
    self.factory = factory
    super.init()
    registry.delegate = self
    register()
    NotificationCenter.default.addObserver(
      forName: UserDefaults.didChangeNotification, object: nil, queue: .main
    ) { [weak self] _ in self?.register() }
  }

  /// The application sets this while somebody is signed in. Without it the device has no address for calls.
  private func register() {
    let types: Set<PKPushType> = UserDefaults.standard.bool(forKey: "ringsForCalls") ? [.voIP] : []
    if registry.desiredPushTypes ?? [] != types { registry.desiredPushTypes = types }
  }

  func pushRegistry(_ registry: PKPushRegistry, didUpdate credentials: PKPushCredentials, for type: PKPushType) {
    RNVoipPushNotificationManager.didUpdate(credentials, forType: type.rawValue)
  }

  func pushRegistry(
    _ registry: PKPushRegistry,
    didReceiveIncomingPushWith push: PKPushPayload,
    for type: PKPushType,
    completion: @escaping () -> Void
  ) {
    let caller = push.dictionaryPayload["identifier"] as? String ?? ""
    RNCallKeep.reportNewIncomingCall(
      UUID().uuidString, handle: caller, handleType: "generic", hasVideo: true, localizedCallerName: caller,
      supportsHolding: false, supportsDTMF: false, supportsGrouping: false, supportsUngrouping: false,
      fromPushKit: true, payload: push.dictionaryPayload, withCompletionHandler: completion)
    // A closed application gets its window only when it is opened, but must hear "Decline" before.
    factory.rootViewFactory.initializeReactHost(
      launchOptions: nil, bundleConfiguration: factory.bundleConfiguration, devMenuConfiguration: .default())
  }
}
`

const withReceiver = config =>
  withAppDelegate(config, changed => {
    const { modResults } = changed
    if (modResults.contents.includes('IncomingCalls')) return changed
    const imported = insertAfter(modResults.contents, 'import React\n', 'import PushKit\n')
    // Quotes and escapes the name for the Swift source: Rex "Vet" becomes "Rex \"Vet\"".
    const name = JSON.stringify(config.name)
    const start = `\n    IncomingCalls.start(factory, name: ${name})\n`
    // The call stands behind the line that assigns `factory`, because it passes it on. The class
    // itself can go to the end of the file, as Swift doesn't mind the order there.
    modResults.contents = insertAfter(imported, '    reactNativeFactory = factory\n', start) + receiver
    return changed
  })

const withHeaders = config =>
  withDangerousMod(config, [
    'ios',
    changed => {
      const { projectRoot } = changed.modRequest
      const name = IOSConfig.XcodeUtils.getProjectName(projectRoot)
      // The project's name is both the folder and the start of the file's name, as in
      // `Rex/Rex-Bridging-Header.h`.
      const file = join(changed.modRequest.platformProjectRoot, name, `${name}-Bridging-Header.h`)
      const others = readFileSync(file, 'utf8')
      if (!others.includes(headers)) writeFileSync(file, others + headers)
      return changed
    },
  ])

const withBackgroundModes = config =>
  withInfoPlist(config, changed => {
    const modes = changed.modResults.UIBackgroundModes ?? []
    // The Set keeps modes that other plugins asked for and adds none twice: ['audio'] becomes
    // ['audio', 'voip'].
    changed.modResults.UIBackgroundModes = [...new Set([...modes, 'voip', 'audio'])]
    return changed
  })

/** Android draws it in the status bar while a call rings. */
const withSmallIcon = config =>
  withDangerousMod(config, [
    'android',
    changed => {
      const { platformProjectRoot, projectRoot } = changed.modRequest
      // At this density a status bar icon of 24 dp takes 96 pixels, and Android scales it down for
      // coarser screens.
      const folder = join(platformProjectRoot, 'app/src/main/res/drawable-xxxhdpi')
      mkdirSync(folder, { recursive: true })
      copyFileSync(join(projectRoot, 'assets/ic_stat_default.png'), join(folder, 'ic_stat_default.png'))
      return changed
    },
  ])

/**
 * Channels exist from API level 26 on. The code runs at every start, but for an id that exists
 * Android keeps the old sound and vibration, so changing those takes a new id, here and wherever
 * notifications name it. Full class names spare the file further imports.
 */
const channel = `    // Rings as loud as the phone itself. What the channel says when it is made holds for ever.
    if (android.os.Build.VERSION.SDK_INT >= 26) {
      val calls = android.app.NotificationChannel(
        "incoming-call-new", "Incoming Calls", android.app.NotificationManager.IMPORTANCE_HIGH)
      calls.setBypassDnd(true)
      calls.enableVibration(true)
      calls.lockscreenVisibility = android.app.Notification.VISIBILITY_PUBLIC
      calls.setSound(
        android.provider.Settings.System.DEFAULT_RINGTONE_URI,
        android.media.AudioAttributes.Builder()
          .setUsage(android.media.AudioAttributes.USAGE_NOTIFICATION_RINGTONE)
          .build())
      getSystemService(android.app.NotificationManager::class.java).createNotificationChannel(calls)
    }
`

/** Android's notification of a call. The library that shows it only makes channels that are as loud as a message. */
const withChannel = config => withLinesAfter(config, '    super.onCreate()\n', channel)

/** Lets both phones ring when a vet calls. */
module.exports = config => withChannel(withSmallIcon(withBackgroundModes(withHeaders(withReceiver(config)))))
