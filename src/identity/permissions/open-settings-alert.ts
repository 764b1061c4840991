import { AppState } from 'react-native'
import { t } from '~/packages/localisation'
import { permissions } from '~/packages/platform/permissions'
import { showAlert } from '~/packages/platform/system-alert'

/** Where the system has shown nothing of its settings by then, the owner never left. */
const LEAVES_WITHIN_MS = 1000

const visitSettings = () =>
  new Promise<void>((resolve, reject) => {
    let hasLeft = false
    const end = () => {
      clearTimeout(timer)
      subscription.remove()
      resolve()
    }
    const timer = setTimeout(() => !hasLeft && end(), LEAVES_WITHIN_MS)
    const subscription = AppState.addEventListener('change', state => {
      if (state !== 'active') hasLeft = true
      else if (hasLeft) end()
    })
    permissions.openSettings().catch(reject)
  })

/**
 * Offers the system's settings, where alone a blocked permission can be granted. Gives true once the owner is back from
 * there, and false when they stayed.
 */
export const openSettingsAlert = (title: string, message: string) =>
  new Promise<boolean>((resolve, reject) =>
    showAlert(title, message, [
      { text: t('utilities.permissions.cancel'), style: 'cancel', onPress: () => resolve(false) },
      {
        text: t('utilities.permissions.open_settings'),
        onPress: () => visitSettings().then(() => resolve(true), reject),
      },
    ]),
  )
