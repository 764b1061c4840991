import { useEffect, useState } from 'react'
import { featureConfigurations } from '~/packages/theme'

/** A timer that is set for longer fires at once. */
const LONGEST_TIMER_MS = 2 ** 31 - 1

/** Whether it is too late to cancel. It becomes so while the owner looks on, and stays so. */
export const useButtonDisabled = (bookingDateTime: string) => {
  const lastMoment = Date.parse(bookingDateTime) - featureConfigurations.appointments.cancellationLimitMinutes * 60_000
  const [cancelDisabled, setCancelDisabled] = useState(() => !(Date.now() < lastMoment))

  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>
    const wait = () => {
      const remainingMs = lastMoment - Date.now()
      const isFar = remainingMs > LONGEST_TIMER_MS
      timer = setTimeout(isFar ? wait : () => setCancelDisabled(true), isFar ? LONGEST_TIMER_MS : remainingMs)
    }
    wait()
    return () => clearTimeout(timer)
  }, [lastMoment])

  return { cancelDisabled }
}
