import type { UnknownAction } from 'redux'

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
