const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins')

/** Without a task name of its own another application can't lay its page over ours and ask for the owner's password. */
module.exports = config =>
  withAndroidManifest(config, changed => {
    AndroidConfig.Manifest.getMainActivityOrThrow(changed.modResults).$['android:taskAffinity'] = ''
    return changed
  })
