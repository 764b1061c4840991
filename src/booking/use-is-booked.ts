import { useCallback } from 'react'
import { useStore } from 'react-redux'
import { selectById } from '~/packages/service-access'
import { bookingFound, getBookedAppointmentId, type StateWithBooking } from './booking-slice'
import { refreshAppointments } from './refresh-appointments'

/**
 * Whether an appointment is booked, or waits in the queue. The service may have booked although its answer got lost, so
 * this is asked before an owner reads that it failed. Nothing is known while the owner's list can't be loaded.
 */
export const useIsBooked = () => {
  const store = useStore<StateWithBooking>()
  return useCallback(
    async (appointmentId: number): Promise<boolean | undefined> => {
      if (getBookedAppointmentId(store.getState()) === appointmentId) return true
      const { data: list, isSuccess } = await refreshAppointments(store)
      if (!isSuccess || !list) return undefined
      if (!selectById(list, appointmentId)) return false
      store.dispatch(bookingFound(appointmentId))
      return true
    },
    [store],
  )
}
