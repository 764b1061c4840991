/**
 * Adds a Swift object to the iPhone's AppDelegate that moves a call's sound between ear and
 * loudspeaker. The application only sets the user default `hearsAtEar`; the object hears of the
 * change and sets the audio session to match.
 */
const { withAppDelegate } = require('expo/config-plugins')
const { atLaunch, insertAfter } = require('./app-delegate')

/**
 * `start` clears the default before it listens, so a launch begins at the loudspeaker. The
 * notification comes for a change of any default, hence the comparison with `isAtEar`, which lets
 * only a real switch touch the session.
 */
const ear = `
/// Takes a call's sound from the loudspeaker to the ear and back. The video library's settings send it to the loudspeaker
/// whatever route is asked for.
final class SoundAtEar: NSObject {
  private static let shared = SoundAtEar()
  private var isAtEar = false

  static func start() {
    UserDefaults.standard.removeObject(forKey: "hearsAtEar") // the application may have ended during a call
    NotificationCenter.default.addObserver(
      forName: UserDefaults.didChangeNotification, object: nil, queue: .main
    ) { _ in shared.choose() }
  }

  /// The application sets this while the owner holds the iPhone to the ear.
  private func choose() {
    let isWanted = UserDefaults.standard.bool(forKey: "hearsAtEar")
    if isWanted == isAtEar { return }
    isAtEar = isWanted
    UIDevice.current.isProximityMonitoringEnabled = isAtEar // else the cheek presses buttons
    let session = AVAudioSession.sharedInstance()
    let wireless: AVAudioSession.CategoryOptions = [.allowBluetooth, .allowBluetoothA2DP]
    try? session.setCategory(
      .playAndRecord, mode: isAtEar ? .voiceChat : .videoChat,
      options: isAtEar ? wireless : wireless.union(.defaultToSpeaker))
    if isAtEar { try? session.overrideOutputAudioPort(.none) }
  }
}
`

/** Lets an owner hold the iPhone to the ear during a call. */
module.exports = config =>
  withAppDelegate(config, changed => {
    const { modResults } = changed
    // The name stands in both added pieces, so a second run changes nothing.
    if (modResults.contents.includes('SoundAtEar')) return changed
    const imported = insertAfter(modResults.contents, 'import React\n', 'import AVFAudio\n')
    modResults.contents = atLaunch(imported, '    SoundAtEar.start()\n') + ear
    return changed
  })
