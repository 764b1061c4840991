/* eslint-disable @typescript-eslint/no-require-imports -- only this form leaves the packages out of a build without keys */

/** Firebase's services, on phones and in builds that have its keys. */
export const firebase =
  process.env.EXPO_PUBLIC_FIREBASE === '1'
    ? {
        analytics: require('@react-native-firebase/analytics') as typeof import('@react-native-firebase/analytics'),
        messaging: require('@react-native-firebase/messaging') as typeof import('@react-native-firebase/messaging'),
        perf: require('@react-native-firebase/perf') as typeof import('@react-native-firebase/perf'),
        remoteConfig:
          require('@react-native-firebase/remote-config') as typeof import('@react-native-firebase/remote-config'),
      }
    : undefined
