import { useCallback } from 'react'
import { useSelector } from 'react-redux'
import { isRefused } from '~/packages/service-access'
import { getAppointment } from '~/src/services'
import {
  useCancelReservationMutation,
  useCreateReservationMutation,
  useLazyValidateReservationQuery,
} from './slot-reservation-api'

interface WantedReservation {
  /** Of the chosen time. */
  reservationId: string
  animalId?: number
  serviceId?: number
}

/** Holds a time for the appointment in progress, and lets it go. Nothing of it rejects. */
export const useSlotReservation = () => {
  const { id: appointmentId } = useSelector(getAppointment)
  const [create, { isLoading, isError, reset }] = useCreateReservationMutation()
  const [cancelReservation] = useCancelReservationMutation()
  const [validateReservation] = useLazyValidateReservationQuery()

  const reserve = useCallback(
    async ({ reservationId }: WantedReservation) => {
      const { data, error: failure } = await create({ appointmentId, reservationId })
      return { booking: data ?? null, failure }
    },
    [create, appointmentId],
  )

  const cancel = useCallback(async () => {
    if (appointmentId) await cancelReservation({ appointmentId })
    return true
  }, [cancelReservation, appointmentId])

  /** Whether the time is still held. Nothing is known when the service could not be asked: then nothing is given up. */
  const validate = useCallback(async (): Promise<boolean | undefined> => {
    if (!appointmentId) return false
    const { isSuccess, error: failure } = await validateReservation({ appointmentId })
    return isSuccess || (isRefused(failure) ? false : undefined)
  }, [validateReservation, appointmentId])

  return { reserve, isLoading, isError, reset, cancel, validate }
}
