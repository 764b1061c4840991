import { useCallback, useState } from 'react'
import { useVisitEffect } from '~/packages/navigation'
import type { Animal } from '~/packages/service-access'
import { getOngoingAppointments } from './ongoing-appointments'

const LOOK_EACH_MS = 5000

const whatRuns = (animals: Animal[]) =>
  getOngoingAppointments(animals)
    ?.ongoingAppointments.map(({ appointment }) => appointment.id)
    .join()

/** Draws the screen anew when a consultation begins or ends while the owner stays there. */
export const useFollowClock = (animals: Animal[]) => {
  const [, setRunning] = useState(() => whatRuns(animals))
  useVisitEffect(
    useCallback(() => {
      const look = () => setRunning(whatRuns(animals))
      look()
      const timer = setInterval(look, LOOK_EACH_MS)
      return () => clearInterval(timer)
    }, [animals]),
  )
}
