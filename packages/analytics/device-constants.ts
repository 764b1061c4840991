import { Platform } from 'react-native'
import { device } from '~/packages/platform/device'

/** What the service is told about the application and the device. */
export const appId = device.appId
export const appVersion = `${device.version} (${device.buildNumber})`
export const deviceOS = Platform.OS === 'ios' ? 'iOS' : 'Android'
