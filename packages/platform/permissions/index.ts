/*
 * Answers for four kinds of permission with one of three states. `inState` builds both `check` and
 * `request` from a pair of library functions, one for ordinary permissions and one for
 * notifications, which the library handles apart. What the system doesn't ask for skips the
 * library and is granted.
 */
import { Platform } from 'react-native'
import {
  check,
  checkNotifications,
  openSettings,
  PERMISSIONS,
  request,
  requestNotifications,
  RESULTS,
  type PermissionStatus,
} from 'react-native-permissions'
import type { PermissionKind, Permissions, PermissionState } from './types'

/**
 * An undefined entry means that there is nothing to ask, and `inState` answers 'granted' for it.
 */
const permissionFor = Platform.select({
  ios: {
    camera: PERMISSIONS.IOS.CAMERA,
    microphone: PERMISSIONS.IOS.MICROPHONE,
    photos: PERMISSIONS.IOS.PHOTO_LIBRARY,
  },
  default: {
    camera: PERMISSIONS.ANDROID.CAMERA,
    microphone: PERMISSIONS.ANDROID.RECORD_AUDIO,
    photos: undefined, // the system's own picker hands over what the owner chose
  },
})

const stateOf = (status: PermissionStatus): PermissionState => {
  // Limited means that the owner shared only some of the photos, which is enough to go on.
  if (status === RESULTS.GRANTED || status === RESULTS.LIMITED) return 'granted'
  // What the device lacks, which the library calls unavailable, ends up as 'blocked' too.
  return status === RESULTS.DENIED ? 'denied' : 'blocked'
}

/** Android asks for notifications since version 13 only. */
const areNotificationsAsked = Platform.OS === 'ios' || Number(Platform.Version) >= 33

const inState =
  (ofPermission: typeof check, ofNotifications: () => ReturnType<typeof checkNotifications>) =>
  async (kind: PermissionKind): Promise<PermissionState> => {
    if (kind === 'notifications') return areNotificationsAsked ? stateOf((await ofNotifications()).status) : 'granted'
    const permission = permissionFor[kind]
    return permission ? stateOf(await ofPermission(permission)) : 'granted'
  }

export const permissions: Permissions = {
  check: inState(check, checkNotifications),
  request: inState(request, requestNotifications),
  openSettings: () => openSettings('application'),
}
