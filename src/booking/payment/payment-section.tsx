import { View } from 'react-native'
import { useTranslation } from '~/packages/localisation'
import { colors, tw } from '~/packages/theme'
import { LoadingSpinner } from '~/packages/ui-kit/atoms'
import { Button } from '~/packages/ui-kit/molecules'
import { useSlotReservation } from '../use-slot-reservation'
import { PayNowButton } from './pay-now-button'

interface Props {
  onCompleteBookingPressed: () => void
  /** With whether the time is no longer held. */
  onPayNowPressed: (expired: boolean) => void | Promise<void>
  isButtonLoading: boolean
  isFreeConsultation: boolean
  isPriceLoading: boolean
  /** Given when no price could be loaded: nobody pays what they don't know. */
  retryPrice?: () => void
}

/** The last step of a booking, at the bottom of its details. */
export const PaymentSection = ({
  onCompleteBookingPressed,
  onPayNowPressed,
  isButtonLoading,
  isFreeConsultation,
  isPriceLoading,
  retryPrice,
}: Props) => {
  const { t } = useTranslation()
  const { validate } = useSlotReservation()

  const payNow = async () => {
    const isHeld = await validate()
    // While the service can't be asked nothing is given up: the button can be pressed again.
    if (isHeld !== undefined) await onPayNowPressed(!isHeld)
  }

  if (isPriceLoading)
    return (
      // As high as the button will be: with a lower footer the page above it would scroll.
      <View style={tw`h-19 items-center justify-center`}>
        <LoadingSpinner size={24} fill={colors.icon.default} testID="PaymentSectionLoader" />
      </View>
    )
  if (retryPrice) return <Button text={t('global.retry')} onPress={retryPrice} testID="PaymentSectionRetry" />
  return (
    <View testID="PaymentSectionContainer">
      {isFreeConsultation ? (
        <Button
          text={t('features.booking.complete_booking')}
          isLoading={isButtonLoading}
          onPress={onCompleteBookingPressed}
          testID="CompleteBookingButton"
        />
      ) : (
        <PayNowButton onPress={payNow} isButtonLoading={isButtonLoading} />
      )}
    </View>
  )
}
