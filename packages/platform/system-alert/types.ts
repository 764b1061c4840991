export interface AlertButton {
  text?: string
  style?: 'default' | 'cancel' | 'destructive'
  onPress?: () => void
}

export interface AlertOptions {
  /** Android: a press beside the alert, or on the back button, closes it. */
  cancelable?: boolean
  onDismiss?: () => void
}

/** Without buttons there is one, "OK". */
export type ShowAlert = (title: string, message?: string, buttons?: AlertButton[], options?: AlertOptions) => void
