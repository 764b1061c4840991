import { useRoute } from '@react-navigation/native'
import { useCallback } from 'react'
import type { UnknownAction } from 'redux'
import { navigate, removeRoute } from '../root-navigation'
import { DialogType } from './dialog-type'

export interface AlertParams {
  title: string
  message?: string
  topIcon?: { icon: { icon: string; size?: number; fill?: string }; containerStyle?: string }
  closeDelayMs?: number
}

export interface ConfirmParams {
  title: string
  message: string
  messageType?: 'text' | 'html'
  buttonText: string
  dispatchAction?: UnknownAction
  onPrimaryButtonPress?: () => void
  secondaryButtonText?: string
  secondaryDispatchAction?: UnknownAction
  showCloseAction?: boolean
}

/** Opens a dialog above the current screen, from wherever it is asked for; all texts are given translated. */
export const useGlobalDialog = () => dialogs

const dialogs = {
  showAlert: (params: AlertParams) => navigate(DialogType.Alert, params),
  showConfirm: (params: ConfirmParams) => navigate(DialogType.Confirm, params),
}

/** For a dialog's own screen: what it was opened with, and the way to remove exactly this dialog. */
export const useDialog = <Params extends object>(_type: DialogType) => {
  const { key, params } = useRoute()
  return { params: (params ?? {}) as Partial<Params>, close: useCallback(() => removeRoute(key), [key]) }
}
