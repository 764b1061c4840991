import { isDevelopment } from '~/packages/constants'
import { deviceKeyValueStore } from '~/packages/platform/key-value-store'

export type ToastData = { showCloseIcon?: boolean; disableAutoClose?: boolean; duration?: number } & (
  | { type: 'analytics-event'; eventName: string; eventData: Record<string, unknown> }
  | { type: 'logging'; message: string }
)

interface ToastAlerts {
  /** Shows a toast and gives its id. Only there while the overlay is on the screen. */
  trigger?: (toast: ToastData) => string
  remove?: (id: string) => void
  isEnabled: () => boolean
  setEnabled: (isEnabled: boolean) => void
}

const STORAGE_KEY = 'toastAlerts'

/** Whoever is disturbed by them switches them off for the device. */
export const canTriggerToast = () => isDevelopment() && deviceKeyValueStore.getBoolean(STORAGE_KEY) !== false

/** Development builds show here what they track. */
export const TOAST_ALERTS: ToastAlerts = {
  isEnabled: canTriggerToast,
  setEnabled: isEnabled => deviceKeyValueStore.set(STORAGE_KEY, isEnabled),
}
