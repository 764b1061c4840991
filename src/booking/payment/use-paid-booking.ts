import { useNavigation } from '@react-navigation/native'
import { useRef, useState } from 'react'
import { handleEventTracker } from '~/packages/analytics'
import { useIsOpen } from '~/packages/navigation'
import { paidAppointmentEvent, paymentSuccessfulEvent } from '../booking-events'
import { useIsBooked } from '../use-is-booked'
import { useBookingCompleted } from './use-booking-completed'

/** The provider may tell the page before it tells the service. */
const ASKED_AFTER_MS = [0, 1000, 2000, 4000]

const pause = (ms: number) => new Promise(resolve => setTimeout(resolve, ms))

/** Goes on, once, when an appointment is paid. */
export const usePaidBooking = (appointmentId: number, paymentMethod?: string) => {
  const navigation = useNavigation()
  const isOpen = useIsOpen()
  const isBooked = useIsBooked()
  const bookingCompleted = useBookingCompleted()
  const [isPaid, setIsPaid] = useState(false)
  const wasTold = useRef(false)
  const isDone = useRef(false)

  const goOn = () => {
    if (isDone.current || !isOpen()) return
    isDone.current = true
    setIsPaid(true)
    handleEventTracker('payment_complete', { payment_method: paymentMethod })
    bookingCompleted()
    paidAppointmentEvent()
    paymentSuccessfulEvent()
    navigation.navigate('PreparationInstructionsScreen', { showBookingCompleteDialog: true })
  }

  /** The page says so, which is a reason to ask the service. Its word stands alone only while the service can't be asked. */
  const askWhetherPaid = async () => {
    if (wasTold.current) return
    wasTold.current = true
    let hasBooked: boolean | undefined
    for (const ms of ASKED_AFTER_MS) {
      await pause(ms)
      if (isDone.current || !isOpen()) return
      hasBooked = await isBooked(appointmentId)
      if (hasBooked) break
    }
    if (hasBooked !== false) goOn()
    wasTold.current = false
  }

  return { isPaid, goOn, askWhetherPaid }
}
