import { useState } from 'react'
import { useLater } from '~/packages/navigation'

/** What was sent needs some time to arrive. */
const PAUSE_MS = 30_000

/** Sends something again, at most once in a while. */
export const useResend = (send: () => Promise<void>) => {
  const later = useLater()
  const [isResendDisabled, setIsResendDisabled] = useState(false)

  const resend = async () => {
    setIsResendDisabled(true)
    try {
      await send()
    } finally {
      later(PAUSE_MS, () => setIsResendDisabled(false))
    }
  }

  return { resend, isResendDisabled }
}
