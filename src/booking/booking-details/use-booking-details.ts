import { useNavigation } from '@react-navigation/native'
import { useEffect, useRef, useState } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { StackActions } from '~/packages/navigation'
import { isRefused } from '~/packages/service-access'
import { useDialog } from '~/packages/ui-kit'
import { getAppointment } from '~/src/services'
import { useConfirmBookingMutation } from '../booking-confirmation-api'
import {
  bookingConfirmClickEvent,
  freeAppointmentEvent,
  paidAppointmentEvent,
  paymentSuccessfulEvent,
} from '../booking-events'
import { bookingPromoCodeActions } from '../booking-promo-code-slice'
import { clearSlotInfo, getSlot } from '../booking-slice'
import { useBookingCostsBreakdown } from '../costs/use-booking-costs-breakdown'
import { useBookingCompleted } from '../payment/use-booking-completed'
import { useIsBooked } from '../use-is-booked'

/** Confirms a booking that is free, and leads to the payment of any other. */
export const useBookingDetails = () => {
  const navigation = useNavigation()
  const dispatch = useDispatch()
  const { id: appointmentId, freeConfirmationStatus } = useSelector(getAppointment)
  const { id: slotId } = useSelector(getSlot)
  const costs = useBookingCostsBreakdown()
  const { appliedPromoCodeValue, attemptedPromoCodeIdentifier, effectivePriceData } = costs
  const [confirmBooking] = useConfirmBookingMutation()
  const isBooked = useIsBooked()
  const bookingCompleted = useBookingCompleted()
  const { dialogVisible, openDialog, closeDialog } = useDialog()
  const [isConfirming, setIsConfirming] = useState(false)
  const isBusy = useRef(false) // a second press may come before the button is drawn anew

  // A code belongs to the time for which it was tried.
  useEffect(() => () => void dispatch(bookingPromoCodeActions.clearBookingPromoCodeState()), [dispatch, slotId])

  const goOn = (...events: (() => void)[]) => {
    bookingCompleted()
    events.forEach(tell => tell())
    navigation.dispatch(StackActions.replace('PreparationInstructionsScreen', { showBookingCompleteDialog: true }))
  }

  /** The time is gone, unless it is the owner's: the answer that said so may have got lost. */
  const giveUpTime = async (...events: (() => void)[]) => {
    const hasBooked = await isBooked(appointmentId)
    if (hasBooked) goOn(...events)
    else if (hasBooked === false) openDialog()
  }

  const completeBooking = async () => {
    if (isBusy.current) return
    isBusy.current = true
    setIsConfirming(true)
    bookingConfirmClickEvent()
    const { error } = await confirmBooking({
      appointmentId,
      status: appliedPromoCodeValue ? 'promo_code' : freeConfirmationStatus,
      promoCodeIdentifier: attemptedPromoCodeIdentifier,
    })
    if (!error) goOn(freeAppointmentEvent)
    else if (isRefused(error)) await giveUpTime(freeAppointmentEvent)
    isBusy.current = false
    setIsConfirming(false)
  }

  const payNow = async (expired: boolean) => {
    bookingConfirmClickEvent()
    if (expired) await giveUpTime(paidAppointmentEvent, paymentSuccessfulEvent)
    else navigation.navigate('SingleConsultationPaymentScreen')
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
