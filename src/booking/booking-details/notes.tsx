import { View } from 'react-native'
import { useTranslation } from '~/packages/localisation'
import { colors, featureConfigurations, tw } from '~/packages/theme'
import { Icon, Typography } from '~/packages/ui-kit/atoms'
import { ListItemDivider } from '~/packages/ui-kit/molecules'
import { PrescriptionInformation } from '~/src/services'

interface Props {
  disableDivider?: boolean
  testID?: string
}

export const BookingRecordingInformation = ({ disableDivider = false, testID }: Props) => {
  const { t } = useTranslation()
  return (
    <>
      {!disableDivider && <ListItemDivider extraStyle="my-1" />}
      <View testID={testID} style={tw`flex-row items-center gap-3 py-2`}>
        <Icon icon="InfoIcon" size={24} fill={colors.dark} />
        <View style={tw`shrink`}>
          <Typography text={t('features.booking.recording_information')} extraStyle="text-black-1" />
        </View>
      </View>
    </>
  )
}

interface NotesProps {
  /** Its name begins the test ids. */
  screen?: string
  disableDivider?: boolean
}

/** What is good to know before a booking, under its rows. */
export const Notes = ({ screen = '', disableDivider }: NotesProps) => (
  <>
    {featureConfigurations.prescriptionInformation.showOnBookedSlotDetails && (
      <PrescriptionInformation testID={`${screen}PrescriptionInformation`} disableDivider={disableDivider} />
    )}
    {featureConfigurations.bookedSlotDetails.showRecordingInformation && (
      <BookingRecordingInformation testID={`${screen}RecordingInformation`} disableDivider={disableDivider} />
    )}
  </>
)
