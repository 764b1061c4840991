import { View } from 'react-native'
import { Fade } from '~/packages/ui-kit/atoms'
import { BookingPrescriptionInformation } from '../service-choice/booking-prescription-information'

interface Props {
  isLoading?: boolean
  withAttention?: boolean
  disableAnimation?: boolean
  testID?: string
}

export const ServiceSelectionPrescriptionInformation = ({
  isLoading = false,
  withAttention = false,
  disableAnimation = false,
  testID,
}: Props) => {
  if (isLoading) return null
  const notice = <BookingPrescriptionInformation disableDivider withAttention={withAttention} />
  if (disableAnimation) return <View testID={testID}>{notice}</View>
  return (
    <Fade testID={testID} delayMs={400}>
      {notice}
    </Fade>
  )
}
