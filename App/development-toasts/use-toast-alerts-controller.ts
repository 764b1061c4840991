import { useEffect, useState } from 'react'
import { TOAST_ALERTS, type ToastData } from '~/packages/analytics'

export interface Toast {
  id: string
  data: ToastData
}

/** Keeps the toasts on the screen, and takes new ones as long as it is in use. */
export const useToastAlertsController = () => {
  const [toasts, setToasts] = useState<Toast[]>([])

  useEffect(() => {
    TOAST_ALERTS.trigger = data => {
      const id = new Date().toISOString() + Math.random().toString(36).slice(2)
      setToasts(shown => [...shown, { id, data }])
      return id
    }
    TOAST_ALERTS.remove = id => setToasts(shown => shown.filter(toast => toast.id !== id))
    return () => {
      delete TOAST_ALERTS.trigger
      delete TOAST_ALERTS.remove
    }
  }, [])

  return { toasts }
}
