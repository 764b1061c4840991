// Firebase's native parts stop a phone's application without its files, so they are linked only with them.
const hasFirebase = process.env.EXPO_PUBLIC_FIREBASE === '1'
const parts = ['analytics', 'app', 'messaging', 'perf', 'remote-config']

module.exports = {
  dependencies: hasFirebase
    ? {}
    : Object.fromEntries(
        parts.map(part => [`@react-native-firebase/${part}`, { platforms: { android: null, ios: null } }]),
      ),
}
