// Firebase's native parts stop a phone's application without its files, so they are linked only with them.
// Gradle's shell doesn't know the choice, but the project that was made with Firebase holds its file.
const { existsSync } = require('node:fs')
const { join } = require('node:path')

const hasFirebase =
  process.env.EXPO_PUBLIC_FIREBASE === '1' ||
  (process.env.EXPO_PUBLIC_FIREBASE === undefined && existsSync(join(__dirname, 'android/app/google-services.json')))
const parts = ['analytics', 'app', 'messaging', 'perf', 'remote-config']

const linkedOn = platforms => ({ platforms })

module.exports = {
  dependencies: {
    // Each phone rings in its own way. The other one's library would ask for more permissions, or take over all notices.
    'react-native-callkeep': linkedOn({ android: null }),
    'react-native-notify-kit': linkedOn({ ios: null }),
    ...(!hasFirebase &&
      Object.fromEntries(
        parts.map(part => [`@react-native-firebase/${part}`, linkedOn({ android: null, ios: null })]),
      )),
  },
}
