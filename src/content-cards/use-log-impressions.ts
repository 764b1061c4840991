import { useCallback, useRef } from 'react'
import { TOAST_ALERTS } from '~/packages/analytics'
import { customerMessaging } from '~/packages/platform/customer-messaging'

/** Tells the messaging service which cards were seen: each once for as long as the list is open. */
export const useLogImpressions = () => {
  const logged = useRef(new Set<string>())

  const logImpression = useCallback((id: string) => {
    if (logged.current.has(id)) return
    logged.current.add(id)
    customerMessaging.logCardImpression(id)
    if (TOAST_ALERTS.isEnabled())
      TOAST_ALERTS.trigger?.({ type: 'logging', message: `Logging impression for card with id: ${id}` })
  }, [])
  return { logImpression }
}
