import { SafeAreaView } from 'react-native-safe-area-context'
import { tw } from '~/packages/theme'
import { KeyboardAvoiding, ScrollViewWithFooter } from '~/packages/ui-kit'
import { PaymentSection } from '../payment/payment-section'
import { SelectAnotherTimeDialog } from '../select-slot/select-another-time-dialog'
import { BookedSlotDetails } from './booked-slot-details'
import { useBookingDetails } from './use-booking-details'

export const BookingDetailsScreen = () => {
  const { costs, isFree, isConfirming, completeBooking, payNow, isTimeGone, chooseAnotherTime } = useBookingDetails()

  const footer = () => (
    <PaymentSection
      isFreeConsultation={isFree}
      isPriceLoading={costs.isPriceLoading}
      retryPrice={costs.retryPrice}
      isButtonLoading={isConfirming}
      onCompleteBookingPressed={completeBooking}
      onPayNowPressed={payNow}
    />
  )

  return (
    <SafeAreaView testID="BookingDetailsScreenID" edges={['left', 'right', 'bottom']} style={tw`flex-1 bg-light`}>
      <KeyboardAvoiding style={tw`flex-1`}>
        <ScrollViewWithFooter
          testID="BookingDetailsScreenScrollView"
          style={tw`flex-1`}
          footerStyle="px-2"
          footerContent={footer}
          disableShadowInterpolation
          scrollViewProps={{ keyboardShouldPersistTaps: 'handled' }}
        >
          <BookedSlotDetails {...costs} />
        </ScrollViewWithFooter>
      </KeyboardAvoiding>
      <SelectAnotherTimeDialog visible={isTimeGone} onPress={chooseAnotherTime} />
    </SafeAreaView>
  )
}
