import { useRoute } from '@react-navigation/native'
import { useEffect, useRef, useState } from 'react'
import { ScrollView, type TextInput } from 'react-native'
import { useTranslation } from '~/packages/localisation'
import { resetToHome, useGlobalDialog } from '~/packages/navigation'
import { tw } from '~/packages/theme'
import { BottomActionsWrapper } from '~/packages/ui-kit'
import { ListItemTextArea } from '~/packages/ui-kit/molecules'
import type { PostConsultationFeedbackParams } from './feedback-params'
import { askForReview } from './open-in-app-review'
import { usePostConsultationFeedbackFlow } from './use-post-consultation-feedback-flow'

const LONGEST_COMMENT = 1000
/** So long the screen moves in. A keyboard that rises meanwhile would make it jump. */
const OPENING_MS = 500

export const RatingComment = () => {
  const { t } = useTranslation({ keyPrefix: 'features.consultation.post_consultation_feedback.comment' })
  const { t: tGlobal } = useTranslation()
  const { csatScore } = useRoute().params as PostConsultationFeedbackParams
  const { sendAdditionalFeedback } = usePostConsultationFeedbackFlow()
  const { showAlert, showRequestFailure } = useGlobalDialog()
  const [comment, setComment] = useState('')
  const [isSending, setIsSending] = useState(false)
  const field = useRef<TextInput>(null)

  useEffect(() => {
    const timer = setTimeout(() => field.current?.focus(), OPENING_MS)
    return () => clearTimeout(timer)
  }, [])

  const leave = () => {
    resetToHome()
    askForReview(csatScore)
  }

  const submit = async () => {
    setIsSending(true)
    try {
      await sendAdditionalFeedback(comment)
    } catch (error) {
      setIsSending(false)
      showRequestFailure(error)
      return
    }
    leave()
    showAlert({ title: t('success_title'), message: t('success_message') })
  }

  return (
    <BottomActionsWrapper
      style={tw`bg-light`}
      buttonProps={{ testID: 'SubmitButton', text: t('submit'), isLoading: isSending, onPress: () => void submit() }}
      secondButtonProps={{ type: 'secondary', text: tGlobal('global.cancel'), disabled: isSending, onPress: leave }}
    >
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={tw`px-5 py-4`}>
        <ListItemTextArea
          ref={field}
          testID="FeedbackInput"
          primaryLabel={t('label')}
          value={comment}
          maxLength={LONGEST_COMMENT}
          disabled={isSending}
          onChangeText={({ value }) => setComment(value)}
        />
      </ScrollView>
    </BottomActionsWrapper>
  )
}
