/*
 * Loads a triage journey by its id and lists its questions with their answers, followed by the
 * media of the journey's appointment. A skeleton stands in until the journey is there, and a
 * failed load offers a retry.
 */
import { View } from 'react-native'
import { tw } from '~/packages/theme'
import { Typography } from '~/packages/ui-kit/atoms'
import { LoadFailed } from '~/packages/ui-kit/molecules'
import { MediaUploadContainer, useJourneyByIdQuery } from '~/src/services'
import { CaseDescriptionLoading } from './case-description-loading'

/** What the owner was asked before the consultation and answered, with the photos and videos. */
export const TriageTreeAndMedia = ({ id }: { id: number }) => {
  const { currentData: journey, error, isFetching, refetch } = useJourneyByIdQuery({ journeyId: id })
  if (!journey && isFetching) return <CaseDescriptionLoading />
  if (!journey) return <LoadFailed failure={error} testID="DescriptionAndMediaRetry" onRetry={refetch} />

  // The photos and videos of that question are shown as such.
  const questions = journey.payload?.checkpoints?.filter(({ questionType }) => questionType !== 'image_upload') ?? []
  // A journey without checkpoints leaves just the media, and a question without answers just its
  // text. The references serve as keys, so they must be unique among the questions and among the
  // answers to one question.
  return (
    <>
      {questions.map(({ questionReference, questionText, answers }) => (
        <View key={questionReference} style={tw`gap-1`}>
          <Typography type="body" text={questionText} />
          {answers.map(({ answerReference, answerText }) => (
            <Typography key={answerReference} type="body" text={answerText} extraStyle="text-typography-primary" />
          ))}
        </View>
      ))}
      <MediaUploadContainer appointmentId={journey.appointment_id} />
    </>
  )
}
