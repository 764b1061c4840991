export const FETCH_SLOTS_URL = 'api/v2/slots'
export const SLOT_PRICE_URL = 'api/v2/payments/price'

export const getUpdateAppointmentUrl = (appointmentId: number) => `api/v2/appointments/${appointmentId}`
export const getReserveSlotUrl = (appointmentId: number) => `${getUpdateAppointmentUrl(appointmentId)}/reservation`
export const getConfirmBookingUrl = (appointmentId: number) => `${getUpdateAppointmentUrl(appointmentId)}/confirm`
