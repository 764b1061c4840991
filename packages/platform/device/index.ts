/*
 * Reads the installed application's identity once, at load, with an empty text for each null.
 */
import { applicationId, nativeApplicationVersion, nativeBuildVersion } from 'expo-application'
import type { Device } from './types'

export const device: Device = {
  appId: applicationId ?? '',
  version: nativeApplicationVersion ?? '',
  buildNumber: nativeBuildVersion ?? '',
}
