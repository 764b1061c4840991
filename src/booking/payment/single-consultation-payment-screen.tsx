import { useState } from 'react'
import { View } from 'react-native'
import { useDispatch } from 'react-redux'
import { FallbackComponent, goBack } from '~/packages/navigation'
import { WebView } from '~/packages/platform/web-view'
import { getApiBaseUrl, useCountry, useUserLocale } from '~/packages/service-access'
import { tw } from '~/packages/theme'
import { LoadingSpinner } from '~/packages/ui-kit/atoms'
import { LoadFailed } from '~/packages/ui-kit/molecules'
import { bookingPaid } from '../booking-slice'
import { PaymentFailedErrorDialog } from './payment-failed-error-dialog'
import { readPaymentWebMessage } from './payment-web-message'
import { ReservationExpiredDialog } from './reservation-expired-dialog'
import { useCheckout } from './use-checkout'
import { usePaidBooking } from './use-paid-booking'

interface PageProps {
  checkoutUrl: string
  onMessage: (text: string) => void
}

/** The provider's page. The number of a card is typed there alone. */
const CheckoutPage = ({ checkoutUrl, onMessage }: PageProps) => {
  const { locale } = useUserLocale()
  const { selectedCountryId } = useCountry()
  const [hasFailed, setHasFailed] = useState(false)

  if (hasFailed) return <LoadFailed testID="CheckoutPageRetry" onRetry={() => setHasFailed(false)} />
  return (
    <WebView
      testID="SingleConsultationWebView"
      url={checkoutUrl}
      otherOrigin={getApiBaseUrl(selectedCountryId)} // the provider leads back to a page of ours
      headers={{ 'Accept-Language': locale }}
      isPrivate
      opensApplications // of banks, where owners approve a payment
      onMessage={onMessage}
      onError={() => setHasFailed(true)}
      loading={<LoadingSpinner fullScreen withFadeAnimation />}
    />
  )
}

export const SingleConsultationPaymentScreen = () => {
  const { appointmentId, checkoutUrl, hasFailed, paymentMethod } = useCheckout()
  const dispatch = useDispatch()
  const isPaid = usePaidBooking(appointmentId, paymentMethod)
  const [errorCode, setErrorCode] = useState<string | null>(null)

  const receive = (text: string) => {
    const message = readPaymentWebMessage(text)
    if (message?.type === 'navigateBack') goBack()
    if (message?.type === 'PaymentError') setErrorCode(message.payload.errorCode)
    if (message?.type === 'PaymentComplete' && message.payload.appointment_id === appointmentId)
      dispatch(bookingPaid(appointmentId))
  }

  if (hasFailed) return <FallbackComponent allowRestart={false} resetError={() => {}} />
  return (
    <View style={tw`flex-1 border-t border-black-5 bg-light`}>
      {checkoutUrl && errorCode === null ? (
        <CheckoutPage checkoutUrl={checkoutUrl} onMessage={receive} />
      ) : (
        <LoadingSpinner fullScreen withFadeAnimation />
      )}
      {!isPaid && <ReservationExpiredDialog appointmentId={appointmentId} />}
      <PaymentFailedErrorDialog errorCode={errorCode} />
    </View>
  )
}
