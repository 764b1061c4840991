/*
 * Lets the owner write a comment and sends it through the feedback flow. A comment that the
 * service took and a cancel both end the screen through the same function, which also asks for a
 * review after five stars.
 */
import { useRoute } from '@react-navigation/native'
import { useTranslation } from '~/packages/localisation'
import { endScreen, resetToHome, useGlobalDialog } from '~/packages/navigation'
import { CommentForm } from '~/packages/ui-kit'
import type { PostConsultationFeedbackParams } from './feedback-params'
import { askForReview } from './open-in-app-review'
import { usePostConsultationFeedbackFlow } from './use-post-consultation-feedback-flow'

export const RatingComment = () => {
  const { t } = useTranslation({ keyPrefix: 'features.consultation.post_consultation_feedback.comment' })
  const { t: tGlobal } = useTranslation()
  const { key, params } = useRoute()
  const { csatScore } = params as PostConsultationFeedbackParams
  const { sendAdditionalFeedback } = usePostConsultationFeedbackFlow()
  const { showAlert, showRequestFailure } = useGlobalDialog()

  const leave = () => {
    // The route's key names this very screen, so an answer that comes late ends it even if another
    // screen is on top by then.
    endScreen(key, resetToHome)
    askForReview(csatScore)
  }

  const send = async (comment: string) => {
    try {
      await sendAdditionalFeedback(comment)
    } catch (error) {
      // The screen stays open with its text, so the owner can send the comment again.
      showRequestFailure(error)
      return
    }
    leave()
    // Comes after leaving, so the message lies on top of whichever screen the owner ends up on.
    showAlert({ title: t('success_title'), message: t('success_message') })
  }

  return (
    <CommentForm
      testIDs={{ field: 'FeedbackInput', send: 'SubmitButton' }}
      label={t('label')}
      sendText={t('submit')}
      cancelText={tGlobal('global.cancel')}
      onSend={send}
      onCancel={leave}
    />
  )
}
