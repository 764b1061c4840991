import { useState } from 'react'
import { useTranslation } from '~/packages/localisation'
import { Dialog } from '~/packages/ui-kit'
import { connections } from '../feature-connections'
import { goBack, navigate, navigationRef } from '../root-navigation'
import { DialogType } from './dialog-type'

/** The failed dialog must be gone before the check-in opens again. */
const RETRY_DELAY_MS = 200

export const NetworkErrorDialog = () => {
  const { t } = useTranslation()
  return (
    <Dialog
      testID="NetworkErrorDialog"
      title={t('global.error.offline_title')}
      message={t('global.error.offline_caption')}
      primaryAction={{ text: t('global.ok'), onPress: () => goBack() }}
    />
  )
}

export const ServerUnreachableDialog = () => {
  const { t } = useTranslation()
  return (
    <Dialog
      title={t('global.error.server_unreachable_title')}
      message={t('global.error.server_unreachable_caption')}
      primaryAction={{ text: t('global.ok'), onPress: () => goBack() }}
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
      navigationRef.resetRoot({ index: 0, routes: [{ name: 'WelcomeScreen' }] })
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
  return (
    <Dialog
      title={t('global.error.checkin_failed_title')}
      message={t('global.error.checkin_failed_caption')}
      primaryAction={{
        text: t('global.retry'),
        onPress: () => {
          goBack()
          setTimeout(() => navigate(DialogType.CheckinFlowDeeplink), RETRY_DELAY_MS)
        },
      }}
      secondaryAction={{ text: t('global.close'), onPress: () => goBack() }}
    />
  )
}
