import { useRoute } from '@react-navigation/native'
import { useCallback } from 'react'
import { t } from '~/packages/localisation'
import { isOffline } from '~/packages/platform/network'
import { hasLostAnswer, wasTold } from '~/packages/service-access'
import { navigate, removeRoute } from '../root-navigation'
import type { AlertParams, ConfirmParams } from './dialog-params'
import { DialogType } from './dialog-type'

const showConfirm = (params: ConfirmParams) => navigate(DialogType.Confirm, params)

const dialogs = {
  showAlert: (params: AlertParams) => navigate(DialogType.Alert, params),
  showConfirm,
  /** For a failed request of a screen that has no words of its own for that. Failures that were told already are left out. */
  showRequestFailure: (error?: unknown) => {
    if (wasTold(error)) return
    if (isOffline() || hasLostAnswer(error)) return navigate(DialogType.NetworkErrorDialog)
    showConfirm({
      title: t('global.error.server_unreachable_title'),
      message: t('global.error.server_unreachable_caption'),
      buttonText: t('global.ok'),
    })
  },
}

/** Opens a dialog above the current screen, from wherever it is asked for; all texts are given translated. */
export const useGlobalDialog = () => dialogs

/** For a dialog's own screen: what it was opened with, and the way to remove exactly this dialog. */
export const useDialog = <Params extends object>(_type: DialogType) => {
  const { key, params } = useRoute()
  return { params: (params ?? {}) as Partial<Params>, close: useCallback(() => removeRoute(key), [key]) }
}
