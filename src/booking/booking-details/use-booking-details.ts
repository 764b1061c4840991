import { useNavigation } from '@react-navigation/native'
import { useEffect } from 'react'
import { useDispatch, useSelector, useStore } from 'react-redux'
import { stayOnScreen, useGlobalDialog, useIsOpen } from '~/packages/navigation'
import { isRefused, isRequestFailure } from '~/packages/service-access'
import { useDialog, useOneAtATime } from '~/packages/ui-kit'
import { getAppointment } from '~/src/services'
import { useConfirmBookingMutation } from '../booking-confirmation-api'
import {
  bookingConfirmClickEvent,
  freeAppointmentEvent,
  paidAppointmentEvent,
  paymentSuccessfulEvent,
} from '../booking-events'
import { bookingPromoCodeActions } from '../booking-promo-code-slice'
import { bookingRequested, clearSlotInfo, getBookedAppointmentId, getSlot } from '../booking-slice'
import { useLeadToPreparation } from '../completion/use-lead-to-preparation'
import { useBookingCostsBreakdown } from '../costs/use-booking-costs-breakdown'
import { dropBooking, hasTurnedToAnother } from '../one-booking-at-a-time'
import { useBookingCompleted } from '../use-booking-completed'
import { useIsBooked } from '../use-is-booked'

/** The service wants money for what was free when the owner looked. */
const hasToBePaid = (error: unknown) => isRequestFailure(error) && error.status === 402

/** Confirms a booking that is free, and leads to the payment of any other. */
export const useBookingDetails = () => {
  const navigation = useNavigation()
  const dispatch = useDispatch()
  const store = useStore<Parameters<typeof getAppointment>[0]>()
  const isOpen = useIsOpen()
  const { showRequestFailure } = useGlobalDialog()
  const { id: appointmentId, freeConfirmationStatus } = useSelector(getAppointment)
  const { id: slotId } = useSelector(getSlot)
  const isBookedAlready = useSelector(getBookedAppointmentId) === appointmentId
  const { askForPriceAnew, ...costs } = useBookingCostsBreakdown()
  const { appliedPromoCodeValue, attemptedPromoCodeIdentifier, effectivePriceData } = costs
  const [confirmBooking] = useConfirmBookingMutation()
  const isBooked = useIsBooked()
  const bookingCompleted = useBookingCompleted()
  const leadToPreparation = useLeadToPreparation()
  const { dialogVisible, openDialog, closeDialog } = useDialog()

  // A code belongs to the time for which it was tried.
  useEffect(() => () => void dispatch(bookingPromoCodeActions.clearBookingPromoCodeState()), [dispatch, slotId])

  const goOn = (...events: (() => void)[]) => {
    bookingCompleted()
    events.forEach(tell => tell())
    leadToPreparation()
  }

  /** The time is gone, unless it is the owner's: the answer that said so may have got lost. */
  const giveUpTime = async (...events: (() => void)[]) => {
    const hasBooked = await isBooked(appointmentId)
    if (hasBooked) goOn(...events)
    else if (hasBooked === false) openDialog()
  }

  const [completeBooking, isConfirming] = useOneAtATime(async () => {
    bookingConfirmClickEvent()
    dispatch(bookingRequested(appointmentId))
    const booking = store.getState()
    // The service books the time that it holds when it reads this: until it has answered nobody chooses another one.
    const mayLeave = stayOnScreen(navigation)
    const { error } = await confirmBooking({
      appointmentId,
      status: appliedPromoCodeValue ? 'promo_code' : freeConfirmationStatus,
      promoCodeIdentifier: attemptedPromoCodeIdentifier,
    })
    mayLeave()
    if (!error) goOn(freeAppointmentEvent)
    else if (hasTurnedToAnother(store.getState(), booking)) {
      dropBooking()
      if (isRefused(error) && !(await isBooked(appointmentId))) showRequestFailure(error) // else it would pass for booked
    } else if (hasToBePaid(error)) {
      const { data: price } = await askForPriceAnew()
      if (price?.amount === 0) showRequestFailure(error)
    } else if (isRefused(error)) await giveUpTime(freeAppointmentEvent)
  })

  useEffect(() => navigation.setOptions({ gestureEnabled: !isConfirming }), [navigation, isConfirming])

  const payNow = async (expired: boolean) => {
    if (!isOpen()) return // the owner went back meanwhile
    if (isBookedAlready) return leadToPreparation()
    bookingConfirmClickEvent()
    if (expired) return giveUpTime(paidAppointmentEvent, paymentSuccessfulEvent)
    dispatch(bookingRequested(appointmentId))
    navigation.navigate('SingleConsultationPaymentScreen')
  }

  const chooseAnotherTime = () => {
    dispatch(clearSlotInfo())
    closeDialog()
    navigation.navigate('SelectSlot')
  }

  return {
    costs,
    isFree: effectivePriceData?.amount === 0,
    isConfirming,
    completeBooking,
    payNow,
    isTimeGone: dialogVisible,
    chooseAnotherTime,
  }
}
