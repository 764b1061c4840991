import { useEffect, useEffectEvent } from 'react'
import { useSelector } from 'react-redux'
import { handleEventTracker } from '~/packages/analytics'
import { paidAppointmentEvent, paymentSuccessfulEvent } from '../booking-events'
import { getBookedAppointmentId } from '../booking-slice'
import { useLeadToPreparation } from '../completion/use-lead-to-preparation'
import { useBookingCompleted } from '../use-booking-completed'

/** Goes on as soon as the appointment is paid: its page has said so, or its time was found to be booked. */
export const usePaidBooking = (appointmentId: number, paymentMethod?: string) => {
  const leadToPreparation = useLeadToPreparation()
  const isPaid = useSelector(getBookedAppointmentId) === appointmentId
  const bookingCompleted = useBookingCompleted()

  const goOn = useEffectEvent(() => {
    handleEventTracker('payment_complete', { payment_method: paymentMethod })
    bookingCompleted()
    paidAppointmentEvent()
    paymentSuccessfulEvent()
    leadToPreparation()
  })

  useEffect(() => {
    if (isPaid) goOn()
  }, [isPaid])

  return isPaid
}
