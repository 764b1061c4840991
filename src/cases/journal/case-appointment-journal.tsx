import { useRoute } from '@react-navigation/native'
import { useEffect } from 'react'
import { ScrollView, View } from 'react-native'
import type { Journal } from '~/packages/constants'
import { useTranslation } from '~/packages/localisation'
import type { ScreenRoute } from '~/packages/navigation'
import { usePutMarkJournalAsReadMutation } from '~/packages/service-access'
import { tw } from '~/packages/theme'
import { COLUMN } from '~/packages/ui-kit'
import { HTMLRenderer, LoadingSpinner, Typography } from '~/packages/ui-kit/atoms'
import { LoadFailed } from '~/packages/ui-kit/molecules'
import { CaseJournalLoading } from './case-journal-loading'
import { journalFileName } from './journal-file-name'
import { useJournalHeader } from './journal-header'
import { useJournal } from './use-journal'
import { useIsDownloading } from './use-save-journal'
import { VetInfoBanner } from './vet-info-banner'

const IGNORED_TAGS = ['form', 'input', 'img', 'code', 'script']

const Field = ({ title, value }: { title: string; value?: string | null }) => (
  <View style={tw`gap-1`}>
    <Typography type="primary" text={title} />
    <Typography type="body" text={value || ' '} extraStyle="text-typography-primary" />
  </View>
)

const JournalContent = ({ journal, caseType }: { journal: Journal; caseType?: string }) => {
  const { t } = useTranslation({ keyPrefix: 'features.cases' })
  return (
    <ScrollView testID="AppointmentJournal" contentContainerStyle={tw`${COLUMN} gap-5 px-5 pb-12 pt-2`}>
      <VetInfoBanner data={journal} />
      <Field title={t('case_type')} value={caseType} />
      <Field title={t('history')} value={journal.anamnesis} />
      <Field title={t('current_status')} value={journal.currentStatus} />
      <Field title={t('assessment')} value={journal.diagnosis} />
      <View>
        <Typography type="primary" text={t('treatment')} />
        <HTMLRenderer
          HTML={journal.treatment}
          ignoredDomTags={IGNORED_TAGS}
          customBaseStyle={tw`text-body text-typography-primary`}
        />
      </View>
    </ScrollView>
  )
}

const useMarkAsRead = (journalId: number, journal?: Journal) => {
  const [markAsRead] = usePutMarkJournalAsReadMutation()
  useEffect(() => {
    if (journal?.event.unread) void markAsRead(journalId)
  }, [journal, journalId, markAsRead])
}

/** What the vet found and advised in one consultation. */
export const CaseAppointmentJournal = () => {
  const { journalId, caseType, animalName } = useRoute<ScreenRoute<'CaseAppointmentJournal'>>().params
  const { journal, failure, reload } = useJournal(journalId)
  const isDownloading = useIsDownloading(journalId)
  useJournalHeader({ journalId, fileName: journalFileName({ animalName, signedAt: journal?.signedAt }) })
  useMarkAsRead(journalId, journal)

  return (
    <View style={tw`flex-1 bg-light`}>
      {journal ? (
        <JournalContent journal={journal} caseType={caseType} />
      ) : failure ? (
        <LoadFailed failure={failure} testID="AppointmentJournalRetry" onRetry={reload} />
      ) : (
        <CaseJournalLoading />
      )}
      {isDownloading && (
        <View testID="AppointmentJournalDownloading" style={tw`absolute inset-0 bg-white-1/50`}>
          <LoadingSpinner fullScreen />
        </View>
      )}
    </View>
  )
}
