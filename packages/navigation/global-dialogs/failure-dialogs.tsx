import { useState } from 'react'
import { useTranslation } from '~/packages/localisation'
import { Dialog } from '~/packages/ui-kit'
import { connections } from '../feature-connections'
import { navigate } from '../root-navigation'
import { DialogType } from './dialog-type'
import { useDialog } from './use-dialog'

/** The failed dialog must be gone before the check-in opens again. */
const RETRY_DELAY_MS = 200

export const NetworkErrorDialog = () => {
  const { t } = useTranslation()
  const { close } = useDialog(DialogType.NetworkErrorDialog)
  return (
    <Dialog
      testID="NetworkErrorDialog"
      title={t('global.error.offline_title')}
      message={t('global.error.offline_caption')}
      primaryAction={{ text: t('global.ok'), onPress: close }}
      onEscape={close}
    />
  )
}

export const ServerUnreachableDialog = () => {
  const { t } = useTranslation()
  const { close } = useDialog(DialogType.ServerUnreachableDialog)
  return (
    <Dialog
      title={t('global.error.server_unreachable_title')}
      message={t('global.error.server_unreachable_caption')}
      primaryAction={{ text: t('global.ok'), onPress: close }}
      onEscape={close}
    />
  )
}

/** The sign-in has expired: the only way on is to sign out and in again. */
export const UnauthorizedDialog = () => {
  const { t } = useTranslation()
  const logout = connections.useLogout()
  const [isSigningOut, setIsSigningOut] = useState(false)

  const signOut = async () => {
    setIsSigningOut(true)
    try {
      await logout()
    } finally {
      setIsSigningOut(false)
    }
  }

  return (
    <Dialog
      title={t('global.error.unauthorized_title')}
      message={t('global.error.unauthorized_caption')}
      primaryAction={{ text: t('global.error.unauthorized_button'), isLoading: isSigningOut, onPress: signOut }}
    />
  )
}

export const CheckinFailedDialog = () => {
  const { t } = useTranslation()
  const { params, close } = useDialog(DialogType.CheckinFailedDialog)
  return (
    <Dialog
      title={t('global.error.checkin_failed_title')}
      message={t('global.error.checkin_failed_caption')}
      primaryAction={{
        text: t('global.retry'),
        onPress: () => {
          close()
          setTimeout(() => navigate(DialogType.CheckinFlowDeeplink, params), RETRY_DELAY_MS)
        },
      }}
      secondaryAction={{ text: t('global.close'), onPress: close }}
      onEscape={close}
    />
  )
}
