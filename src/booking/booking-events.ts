import { sendEventAdjust } from '~/packages/analytics'

export const bookingConfirmClickEvent = () => sendEventAdjust('clicked_confirm_booking')
export const freeAppointmentEvent = () => sendEventAdjust('free_appointment')
export const paidAppointmentEvent = () => sendEventAdjust('paid_appointment')
export const paymentSuccessfulEvent = () => sendEventAdjust('payment_successful')
