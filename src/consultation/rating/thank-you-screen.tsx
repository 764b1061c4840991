/*
 * Thanks the owner and offers to take a written comment. Both buttons close the sheet, but they
 * part in what follows: one may ask for a review at once, the other opens the comment screen.
 */
import { useRoute } from '@react-navigation/native'
import { View } from 'react-native'
import { useTranslation } from '~/packages/localisation'
import { navigate, useBottomSheet } from '~/packages/navigation'
import { tw } from '~/packages/theme'
import { Typography } from '~/packages/ui-kit/atoms'
import { Button } from '~/packages/ui-kit/molecules'
import type { PostConsultationFeedbackParams } from './feedback-params'
import { askForReview } from './open-in-app-review'
import { SheetPage } from './sheet-page'

export const BottomSheetThankYouScreen = () => {
  const { t } = useTranslation({ keyPrefix: 'features.consultation.post_consultation_feedback' })
  const params = useRoute().params as PostConsultationFeedbackParams
  const { ref, setOnDismiss } = useBottomSheet()
  const close = () => ref?.current?.forceClose()

  // A review is asked for only on this way out. On the other the comment screen does it when it is
  // left, so nobody is asked twice.
  const finish = () => {
    askForReview(params.csatScore)
    close()
  }
  const writeComment = () => {
    // Set before closing, so that it is in place when the sheet is dismissed. The params go along
    // because the comment screen needs the appointment and the score.
    setOnDismiss?.(() => navigate('RatingComment', params))
    close()
  }

  return (
    <SheetPage
      title={t('thanks')}
      buttons={
        <View style={tw`gap-4`}>
          <Button testID="close-button" text={t('close')} onPress={finish} />
          <Button testID="ShareFeedbackButton" type="secondary" text={t('share_feedback')} onPress={writeComment} />
        </View>
      }
    >
      <Typography type="body" textAlign="center" text={t('please_leave_feedback')} />
    </SheetPage>
  )
}
