import { useState } from 'react'
import { TOAST_ALERTS } from '~/packages/analytics'
import { showAlert } from '~/packages/platform/system-alert'
import { userToken } from '~/packages/service-access'
import {
  MMKV_OVERRIDE_ENV_VALUES_STORAGE_KEY,
  MMKV_OVERRIDE_REMOTE_VALUES_STORAGE_KEY,
  MMKV_OVERRIDE_USER_TOKEN_STORAGE_KEY,
  storage,
  useMMKVOverrideUserToken,
} from '~/packages/storage'
import type { DeveloperMenuItem } from './developer-menu-item'

// Rows that change what the device keeps

export const clearDeveloperMenuMMKVValues: DeveloperMenuItem = {
  title: '🧹 Clear Developer Menu Override Values',
  infoMode: true,
  onPress: () => {
    storage.delete(MMKV_OVERRIDE_REMOTE_VALUES_STORAGE_KEY)
    storage.delete(MMKV_OVERRIDE_ENV_VALUES_STORAGE_KEY)
    storage.delete(MMKV_OVERRIDE_USER_TOKEN_STORAGE_KEY)
    showAlert('Override values removed', 'Please reload the app')
  },
}

/** The offer to sign in by face or finger comes again after the next sign-in. */
export const removeIsEnableBiometricsScreenShown: DeveloperMenuItem = {
  title: '❌ Reset isEnableBiometricsScreenShown',
  testID: 'DeveloperMenuRemoveIsEnableBiometricsScreenShown',
  onPress: () => {
    storage.delete('ENABLE_BIOMETRICS_SCREEN_SHOWN')
    showAlert('Success', 'isEnableBiometricsScreenShown removed from storage')
  },
}

/** With another first letter the signature fits no more. */
const spoilSignature = (token: string) =>
  token.replace(/([^.])([^.]*)$/, (_, first: string, rest: string) => (first === 'A' ? 'B' : 'A') + rest)

/** The service refuses the next request, as it does when a sign-in has expired. */
export const useInvalidateUserToken = () => {
  const { setOverrideUserToken } = useMMKVOverrideUserToken()
  const invalidateUserTokenItem: DeveloperMenuItem = {
    title: '⛔ Invalidate user token',
    infoMode: true,
    onPress: async () => {
      const token = await userToken.get()
      if (!token) return
      setOverrideUserToken(spoilSignature(token))
      showAlert('User token invalidated')
    },
  }
  return { invalidateUserTokenItem }
}

/** Shows or hides what the application tracks. */
export const useMMKVDevModeEnabled = () => {
  const [isEnabled, setIsEnabled] = useState(TOAST_ALERTS.isEnabled)
  const devModeEnabledMenuItem: DeveloperMenuItem = {
    title: '🧪 Developer mode',
    testID: 'DeveloperMode',
    isToggle: true,
    toggleValue: isEnabled,
    onPress: () => {
      TOAST_ALERTS.setEnabled(!isEnabled)
      setIsEnabled(!isEnabled)
    },
  }
  return { devModeEnabledMenuItem }
}
