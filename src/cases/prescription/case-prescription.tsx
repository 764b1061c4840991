/*
 * Loads the prescription named in the route and shows its text, below a notice and a card where
 * these apply. Once the data is there, the event from the route is marked as interacted with.
 * Until then a placeholder or an error takes the whole screen.
 */
import { useRoute } from '@react-navigation/native'
import { useEffect } from 'react'
import { ScrollView } from 'react-native'
import { useTranslation } from '~/packages/localisation'
import type { ScreenRoute } from '~/packages/navigation'
import { featureConfigurations, tw } from '~/packages/theme'
import { COLUMN } from '~/packages/ui-kit'
import { Typography } from '~/packages/ui-kit/atoms'
import { ListItemAdditionalInformation } from '~/packages/ui-kit/molecules'
import { useGetPrescriptionDataQuery, useMarkEventInteractionMutation } from '../cases-api'
import { CaseDetailsError } from '../components/case-details-error'
import { isOldJournal } from './is-old-journal'
import { PrescriptionCard } from './prescription-card'
import { PrescriptionLoading } from './prescription-loading'

/**
 * Read once when the module loads, so a later change of the configuration is not noticed.
 */
const { showOnPrescriptionDetails } = featureConfigurations.prescriptionInformation

/** What the vet prescribed. */
export const CasePrescription = () => {
  const { prescriptionId, eventId } = useRoute<ScreenRoute<'CasePrescription'>>().params
  const { t } = useTranslation()
  // `currentData` is undefined while another id loads, so one prescription is not shown in place
  // of another.
  const { currentData, isFetching, isError } = useGetPrescriptionDataQuery(prescriptionId)
  const [markInteraction] = useMarkEventInteractionMutation()

  // Waits for the data, so that a prescription that failed to load does not count as seen. New
  // data or another event id marks again.
  useEffect(() => {
    if (currentData && !isError) void markInteraction({ eventId })
  }, [currentData, isError, eventId, markInteraction])

  // True during a reload as well, so the placeholder then replaces the text.
  if (isFetching) return <PrescriptionLoading />
  if (isError || !currentData) return <CaseDetailsError />
  const {
    data: { prescription, journal },
    meta,
  } = currentData
  // A journal without a signing date does not count as old, so it keeps the notice.
  return (
    <ScrollView
      testID="CasePrescription"
      style={tw`bg-light`}
      contentContainerStyle={tw`${COLUMN} gap-5 px-5 pb-12 pt-2`}
    >
      {showOnPrescriptionDetails && !isOldJournal(journal.signedAt, new Date()) && (
        <ListItemAdditionalInformation
          testID="CasePrescriptionInformation"
          withAttention
          text={t('features.cases.prescription_information')}
        />
      )}
      {meta?.prescriptionCard && <PrescriptionCard card={meta.prescriptionCard} />}
      <Typography type="body" text={prescription} extraStyle="text-typography-primary" />
    </ScrollView>
  )
}
