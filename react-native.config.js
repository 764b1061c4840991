// Firebase's native parts stop a phone's application without its files, so they are linked only with them.
// Gradle's shell doesn't know the choice, but the project that was made with Firebase holds its file.
const { existsSync } = require('node:fs')
const { join } = require('node:path')

const hasFirebase =
  process.env.EXPO_PUBLIC_FIREBASE === '1' ||
  (process.env.EXPO_PUBLIC_FIREBASE === undefined && existsSync(join(__dirname, 'android/app/google-services.json')))
const parts = ['analytics', 'app', 'messaging', 'perf', 'remote-config']

module.exports = {
  dependencies: hasFirebase
    ? {}
    : Object.fromEntries(
        parts.map(part => [`@react-native-firebase/${part}`, { platforms: { android: null, ios: null } }]),
      ),
}
