const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins')

const name = 'com.braze.push.BrazeFirebaseMessagingService'

/**
 * Android hands a new push token to one service alone, and the library of the customer messages brings one that would
 * take it from ours.
 */
module.exports = config =>
  withAndroidManifest(config, changed => {
    const manifest = AndroidConfig.Manifest.ensureToolsAvailable(changed.modResults)
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(manifest)
    const others = (application.service ?? []).filter(service => service.$['android:name'] !== name)
    application.service = [...others, { $: { 'android:name': name, 'tools:node': 'remove' } }]
    return changed
  })
