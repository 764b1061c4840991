import { useCallback, useRef } from 'react'
import { startFrom, useVisitEffect } from '~/packages/navigation'
import type { Animal } from '~/packages/service-access'
import { takeAskedForPermissions, useConsultationPermissions } from '~/src/identity'

/** Prepares an owner with a booked appointment for the vet's call: it needs the camera and the microphone. */
export const useHomeCheckPermission = ({ id, isIncomplete, upcomingAppointments }: Animal) => {
  const { hasRequiredVideoRoomPermissions } = useConsultationPermissions()
  // Whoever has just refused must still get home: the pet that is selected then by itself doesn't ask again.
  const sparedId = useRef<number>(undefined)
  const checked = useRef<unknown>(undefined)

  useVisitEffect(
    useCallback(() => {
      if (!id || checked.current === upcomingAppointments) return
      sparedId.current ??= takeAskedForPermissions() ? id : 0
      if (sparedId.current !== id) sparedId.current = 0
      // Pets fresh from the insurer come without their lists.
      if (sparedId.current || !(upcomingAppointments as unknown[] | undefined)?.length) return

      let isVisited = true
      void hasRequiredVideoRoomPermissions().then(isGranted => {
        if (!isVisited) return
        checked.current = upcomingAppointments
        if (!isGranted) startFrom('SetPermissions', { isAnimalIncomplete: isIncomplete })
      })
      return () => {
        isVisited = false
      }
    }, [id, isIncomplete, upcomingAppointments, hasRequiredVideoRoomPermissions]),
  )
}
