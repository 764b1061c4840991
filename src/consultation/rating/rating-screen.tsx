import { useState } from 'react'
import { useTranslation } from '~/packages/localisation'
import { useBottomSheet } from '~/packages/navigation'
import { RatingModule } from '~/packages/ui-kit'
import { Button, RatingOption } from '~/packages/ui-kit/molecules'
import { SheetPage } from './sheet-page'
import { usePostConsultationFeedbackFlow } from './use-post-consultation-feedback-flow'

const scores = [1, 2, 3, 4, 5]

export const BottomSheetRatingScreen = () => {
  const { t } = useTranslation({ keyPrefix: 'features.consultation.post_consultation_feedback' })
  const { ref } = useBottomSheet()
  const { selectRatingHandler } = usePostConsultationFeedbackFlow()
  const [chosen, setChosen] = useState(0)
  const [isSending, setIsSending] = useState(false)

  const choose = async (score: number) => {
    setChosen(score)
    setIsSending(true)
    await selectRatingHandler(score)
    setIsSending(false)
  }

  return (
    <SheetPage
      title={t('rating.header')}
      buttons={
        <Button
          testID="PostConsultationFeedbackSkipButton"
          type="tertiary"
          text={t('skip')}
          onPress={() => ref?.current?.forceClose()}
        />
      }
    >
      <RatingModule leftHint={t('rating.hint_left')} rightHint={t('rating.hint_right')}>
        {scores.map(score => (
          <RatingOption
            key={score}
            icon={score <= chosen ? 'StarFilledIcon' : 'StarUnfilledIcon'}
            aria-checked={score === chosen}
            disabled={isSending}
            onPress={() => void choose(score)}
          />
        ))}
      </RatingModule>
    </SheetPage>
  )
}
