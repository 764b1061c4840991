/**
 * Adds a notification delegate to the iPhone's AppDelegate if the build has Firebase, and
 * otherwise returns the config as it came. The delegate passes pushes on by returning false; any
 * other notification it answers itself, with banner, list and sound.
 */
const { withAppDelegate } = require('expo/config-plugins')
const { atLaunch, insertAfter } = require('./app-delegate')

const presenter = `
/// Firebase answers for every notification that arrives while the application is open: "show nothing". The first
/// answer counts, so for those that the application shows itself this one comes before it.
final class OwnNotifications: NotificationDelegate {
  func willPresent(
    _ notification: UNNotification,
    completionHandler: @escaping (UNNotificationPresentationOptions) -> Void
  ) -> Bool {
    if notification.request.trigger is UNPushNotificationTrigger { return false }
    completionHandler([.banner, .list, .sound])
    return true
  }
}
`

const withPresenter = config =>
  withAppDelegate(config, changed => {
    const { modResults } = changed
    if (modResults.contents.includes('OwnNotifications')) return changed
    const imported = insertAfter(
      modResults.contents,
      'internal import Expo\n',
      'internal import ExpoNotifications\nimport UserNotifications\n',
    )
    // Registered in the first lines of the launch, ahead of the code that follows there, because
    // the first answer counts.
    const started = atLaunch(imported, '    NotificationCenterManager.shared.addDelegate(OwnNotifications())\n')
    modResults.contents = started + presenter
    return changed
  })

/** Lets an iPhone show the application's own notifications while it is open, also in a build with Firebase. */
module.exports = (config, { hasFirebase }) => (hasFirebase ? withPresenter(config) : config)
