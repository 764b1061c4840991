/*
 * Asks for the stars and hands the chosen score to the feedback flow, which opens the next page
 * and sends the score. Skip closes the whole sheet without sending anything.
 */
import { useState } from 'react'
import { useTranslation } from '~/packages/localisation'
import { useBottomSheet } from '~/packages/navigation'
import { StarRating, useOneAtATime } from '~/packages/ui-kit'
import { Button } from '~/packages/ui-kit/molecules'
import { SheetPage } from './sheet-page'
import { usePostConsultationFeedbackFlow } from './use-post-consultation-feedback-flow'

export const BottomSheetRatingScreen = () => {
  const { t } = useTranslation({ keyPrefix: 'features.consultation.post_consultation_feedback' })
  const { ref } = useBottomSheet()
  const { selectRatingHandler } = usePostConsultationFeedbackFlow()
  // 0 means that no star has been chosen yet.
  const [chosen, setChosen] = useState(0)

  // The stars are disabled while this runs. It ends when the request has been started, not when
  // the service has answered, so a slow service doesn't hold them up.
  const [choose, isSending] = useOneAtATime(async (score: number) => {
    setChosen(score)
    await selectRatingHandler(score)
  })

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
      <StarRating
        leftHint={t('rating.hint_left')}
        rightHint={t('rating.hint_right')}
        chosen={chosen}
        disabled={isSending}
        onChoose={score => void choose(score)}
      />
    </SheetPage>
  )
}
