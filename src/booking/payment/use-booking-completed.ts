import { useSelector, useStore } from 'react-redux'
import { handleEventTracker } from '~/packages/analytics'
import { animalsApi, quilmarApi } from '~/packages/service-access'
import { getAppointment, getService } from '~/src/services'
import { timeBooked } from '../booking-slice'

/** What follows when the service has booked a time: the pet and its case tell of it now. */
export const useBookingCompleted = () => {
  const store = useStore()
  const { id: appointmentId, followUp = false, previousVet } = useSelector(getAppointment)
  const { key: serviceKey } = useSelector(getService)

  return () => {
    store.dispatch(timeBooked(appointmentId))
    store.dispatch(animalsApi.util.invalidateTags(['Animals']))
    store.dispatch(quilmarApi.util.invalidateTags(['Cases']))
    handleEventTracker('book_consultation_complete', {
      follow_up: followUp,
      service_type: serviceKey,
      same_vet: previousVet?.active ? 'yes' : 'no',
    })
  }
}
