import { useSelector } from 'react-redux'
import { navigate, useIsHere } from '~/packages/navigation'
import { getAppointment } from '~/src/services'
import { useBookingCompleted } from './use-booking-completed'
import { useIsBooked } from './use-is-booked'

/**
 * The service refuses to change what is booked. Whoever went back because the news of the booking got lost is led on to
 * its end. Gives whether the appointment is booked; nothing is known while the owner's list can't be loaded.
 */
export const useLeadOnIfBooked = () => {
  const { id: appointmentId } = useSelector(getAppointment)
  const isHere = useIsHere()
  const isBooked = useIsBooked()
  const bookingCompleted = useBookingCompleted()

  return async () => {
    const hasBooked = await isBooked(appointmentId)
    if (hasBooked && isHere()) {
      bookingCompleted()
      navigate('PreparationInstructionsScreen', { showBookingCompleteDialog: true })
    }
    return hasBooked
  }
}
