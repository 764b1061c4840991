import { useRoute } from '@react-navigation/native'
import { useEffect } from 'react'
import { ScrollView, View } from 'react-native'
import type { ScreenRoute } from '~/packages/navigation'
import { tw } from '~/packages/theme'
import { COLUMN } from '~/packages/ui-kit'
import { LoadingSpinner, Typography } from '~/packages/ui-kit/atoms'
import { LoadFailed } from '~/packages/ui-kit/molecules'
import { useMarkEventInteractionMutation } from '../cases-api'
import { useJournal } from './use-journal'
import { VetInfoBanner } from './vet-info-banner'

/** What a vet added to a journal later. */
export const JournalComment = () => {
  const { journalId, eventId, comment } = useRoute<ScreenRoute<'JournalComment'>>().params
  const { journal, failure, reload } = useJournal(journalId)
  const [markInteraction] = useMarkEventInteractionMutation()

  useEffect(() => {
    if (journal && eventId) void markInteraction({ eventId })
  }, [journal, eventId, markInteraction])

  if (failure) return <LoadFailed failure={failure} testID="JournalCommentRetry" onRetry={reload} />
  if (!journal)
    return (
      <View style={tw`flex-1 bg-light`}>
        <LoadingSpinner fullScreen />
      </View>
    )
  return (
    <ScrollView
      testID="JournalCommentScrollView"
      style={tw`bg-light`}
      contentContainerStyle={tw`${COLUMN} gap-5 px-5 pb-12 pt-2`}
    >
      <VetInfoBanner data={journal} />
      <Typography type="body" text={comment || ' '} extraStyle="text-typography-primary" />
    </ScrollView>
  )
}
