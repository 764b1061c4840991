import { useNavigation, useRoute, type NavigationProp, type ParamListBase } from '@react-navigation/native'
import { useCallback } from 'react'
import type { UnknownAction } from 'redux'
import { getRootState, navigationRef, resetToHome } from '../root-navigation'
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

/** Opens a dialog above the current screen; all texts are given translated. */
export const useGlobalDialog = () => {
  const navigation = useNavigation<NavigationProp<ParamListBase>>()
  return {
    showAlert: (params: AlertParams) => navigation.navigate(DialogType.Alert, params),
    showConfirm: (params: ConfirmParams) => navigation.navigate(DialogType.Confirm, params),
  }
}

/** For a dialog's own screen: what it was opened with, and the way to remove exactly this dialog. */
export const useDialog = <Params extends object>(_type: DialogType) => {
  const { key, params } = useRoute()

  const close = useCallback(() => {
    const root = getRootState()
    if (!root) return
    const { routes, ...state } = root
    const others = routes.filter(route => route.key !== key)
    if (others.length === routes.length) return
    if (others.length === 0) resetToHome()
    else navigationRef.resetRoot({ ...state, routes: others, index: others.length - 1 })
  }, [key])

  return { params: (params ?? {}) as Partial<Params>, close }
}
