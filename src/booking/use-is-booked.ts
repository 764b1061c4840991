import { useCallback } from 'react'
import { useStore } from 'react-redux'
import { selectById } from '~/packages/service-access'
import { refreshAppointments } from './refresh-appointments'

/**
 * Whether an appointment stands in the owner's list. The service may have booked although its answer got lost, so this is
 * asked before an owner reads that it failed. Nothing is known while the list can't be loaded.
 */
export const useIsBooked = () => {
  const store = useStore()
  return useCallback(
    async (appointmentId: number): Promise<boolean | undefined> => {
      const { data: list, isSuccess } = await refreshAppointments(store)
      return isSuccess && list ? selectById(list, appointmentId) !== undefined : undefined
    },
    [store],
  )
}
