import { useSelector } from 'react-redux'
import { handleEventTracker } from '~/packages/analytics'
import { getAppointment, getService } from '~/src/services'

/** Counts a booking that has ended well. */
export const useBookingCompleted = () => {
  const { followUp = false, previousVet } = useSelector(getAppointment)
  const { key: serviceKey } = useSelector(getService)

  return () =>
    handleEventTracker('book_consultation_complete', {
      follow_up: followUp,
      service_type: serviceKey,
      same_vet: previousVet?.active ? 'yes' : 'no',
    })
}
