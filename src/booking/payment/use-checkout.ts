import { useState } from 'react'
import { useSelector } from 'react-redux'
import { usePriceMarketId } from '~/packages/service-access'
import { getAppointment } from '~/src/services'
import { selectAppliedPromoCodeIdentifier } from '../booking-promo-code-slice'
import { useGetPaymentProviderForCountryQuery, useStartCheckoutQuery } from './checkout-api'

/** The checkout of the appointment in progress: one, however often the network returns while the owner pays. */
export const useCheckout = () => {
  const appointment = useSelector(getAppointment)
  const promoCodeIdentifier = useSelector(selectAppliedPromoCodeIdentifier)
  const marketId = usePriceMarketId() ?? 0
  const [checkout] = useState({ appointmentId: appointment.id, promoCodeIdentifier })
  if (!checkout.appointmentId) throw new Error('[SingleConsultationPayment] No Appointment')

  const { data, isError } = useStartCheckoutQuery(checkout, {
    refetchOnMountOrArgChange: true,
    refetchOnReconnect: false,
  })
  const provider = useGetPaymentProviderForCountryQuery(marketId, { refetchOnMountOrArgChange: true })

  return {
    appointmentId: checkout.appointmentId,
    hasFailed: isError,
    // Who takes the payment is only counted: not to know it keeps nobody from paying.
    checkoutUrl: provider.isLoading ? undefined : data?.checkoutUrl,
    paymentMethod: provider.data?.key,
  }
}
