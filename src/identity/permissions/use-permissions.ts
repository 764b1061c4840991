import { useRef } from 'react'
import { Platform } from 'react-native'
import { permissions } from '~/packages/platform/permissions'
import { openSettingsAlert } from './open-settings-alert'
import { isGranted, type PermissionState } from './permission-states'

const kindOf = { camera: 'camera', media_library: 'photos', push_messages: 'notifications' } as const

interface SettingsAlert {
  title: string
  message: string
}

/** Asks for one permission. Who has blocked it is offered the settings, but not right after saying no. */
export const usePermissions = () => {
  const lastRefusal = useRef<PermissionState>(undefined)

  const requestPermission = async (purpose: keyof typeof kindOf, { title, message }: SettingsAlert) => {
    const kind = kindOf[purpose]
    const before = await permissions.check(kind)
    if (before === 'granted') return true

    const answer = await permissions.request(kind)
    if (answer === 'granted') return true

    // Android's check never says that a permission is blocked: only a request that was answered unseen tells.
    const wasBlocked = Platform.OS === 'android' ? !lastRefusal.current : before === 'blocked'
    if (answer === 'blocked' && (wasBlocked || lastRefusal.current === 'blocked'))
      return (await openSettingsAlert(title, message)) && isGranted(kind)

    lastRefusal.current = answer
    return false
  }

  return { requestPermission }
}
