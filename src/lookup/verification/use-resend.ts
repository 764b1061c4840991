import { usePause } from '~/packages/navigation'
import { useOneAtATime } from '~/packages/ui-kit'

/** What was sent needs some time to arrive. */
const PAUSE_MS = 30_000

/** Sends something again, at most once in a while. */
export const useResend = (send: () => Promise<void>) => {
  const pause = usePause()
  const [resend, isResendDisabled] = useOneAtATime(async () => {
    try {
      await send()
    } finally {
      await pause(PAUSE_MS)
    }
  })
  return { resend, isResendDisabled }
}
