import { Platform } from 'react-native'
import { permissions } from '~/packages/platform/permissions'
import { isGranted } from './permission-states'

const onlyPushMessagePermissions = {
  hasRequiredPermissions: () => isGranted('notifications'),

  /** On Android any answer will do. */
  askForPermissions: async () =>
    (await permissions.request('notifications')) === 'granted' || Platform.OS === 'android',
}

/** What a service needs that only writes to the owner. */
export const useOnlyPushMessagePermissions = () => onlyPushMessagePermissions
