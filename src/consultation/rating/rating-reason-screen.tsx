/*
 * Asks for the reasons behind the stars, with a question and checkboxes picked by the score in the
 * route's params. The ticks are kept here and handed over as a whole on continue, while skip sends
 * nothing. Both ways lead to the thanks page.
 */
import { useRoute } from '@react-navigation/native'
import { useState } from 'react'
import { View } from 'react-native'
import { useTranslation } from '~/packages/localisation'
import { tw } from '~/packages/theme'
import { BasicFramedList } from '~/packages/ui-kit'
import { Button, Checkbox } from '~/packages/ui-kit/molecules'
import type { PostConsultationFeedbackParams } from './feedback-params'
import { RATING_REASONS } from './rating-reasons'
import { SheetPage } from './sheet-page'
import { usePostConsultationFeedbackFlow } from './use-post-consultation-feedback-flow'

const PREFIX = 'features.consultation.post_consultation_feedback'

export const BottomSheetRatingReasonScreen = () => {
  const { t } = useTranslation()
  const { csatScore } = useRoute().params as PostConsultationFeedbackParams
  const { saveRatingReasonFeedback, skipReasonScreen } = usePostConsultationFeedbackFlow()
  /** What was never touched isn't there. */
  const [selection, setSelection] = useState<Record<string, boolean>>({})

  // A missing score falls back to 0, for which there is no question. The page then has neither
  // title nor checkboxes, and only skip can be pressed.
  const question = RATING_REASONS[csatScore ?? 0]
  // A reason taken back stays in the selection as false, so counting the keys wouldn't do: { vet:
  // false } is no answer, { vet: false, advice: true } is one.
  const isAnswered = Object.values(selection).includes(true)

  return (
    <SheetPage
      title={question && t(question.title)}
      buttons={
        <View style={tw`flex-row gap-3`}>
          <Button type="secondary" text={t(`${PREFIX}.skip`)} onPress={skipReasonScreen} extraContainerStyle="flex-1" />
          <Button
            testID="ContinueButton"
            text={t(`${PREFIX}.continue`)}
            disabled={!isAnswered}
            onPress={() => saveRatingReasonFeedback(selection)}
            extraContainerStyle="flex-1"
          />
        </View>
      }
    >
      <BasicFramedList>
        {question?.reasons.map(([reason, text]) => (
          <Checkbox
            key={reason}
            testID="RatingReasonCheckbox"
            text={t(text)}
            checked={selection[reason]}
            onChange={holds => setSelection(known => ({ ...known, [reason]: holds }))}
          />
        ))}
      </BasicFramedList>
    </SheetPage>
  )
}
