/*
 * Lets the owner add photos and videos to an appointment and answers the question with their ids.
 * The upload container reports its list through keepMedia, and the list is read when the button is
 * pressed. The button stays disabled while media of this appointment are in transit.
 */
import { useCallback, useRef } from 'react'
import { View } from 'react-native'
import { tw } from '~/packages/theme'
import { StepIntro } from '~/packages/ui-kit'
import type { MediaItem } from '../media/media-item'
import { MediaUploadContainer } from '../media/media-upload-container'
import { useMediaQueueLoadingStatus } from '../media/use-media-queue-loading-status'
import { QuestionFrame } from './question-frame'
import { useQuestion } from './use-question'

/** Asks for photos and videos; none are needed. */
export const MediaUploadScreen = () => {
  const { question, appointmentId, answer, ...request } = useQuestion<'MediaUploadScreen'>()
  const isInTransit = useMediaQueueLoadingStatus(appointmentId)
  // A ref is enough, since nothing drawn here depends on the list and a change needs no new
  // render.
  const latestMedia = useRef<MediaItem[]>([])
  const keepMedia = useCallback((media: MediaItem[]) => void (latestMedia.current = media), [])

  const answerWithMedia = () => {
    // Items that are still loading are left out of the answer.
    const ids = latestMedia.current.filter(({ isLoading }) => !isLoading).map(({ id }) => id)
    // Without ids the answers are undefined instead of an empty list, while the event does get the
    // empty list.
    answer(ids.length > 0 ? ids.map(reference => ({ reference, isImage: true })) : undefined, ids)
  }

  return (
    <QuestionFrame
      testID="MediaUploadScreen"
      question={question}
      {...request}
      next={{ testID: 'MediaUploadScreenNext', disabled: isInTransit, onPress: answerWithMedia }}
    >
      <StepIntro
        title={question.key}
        text={question.cta?.description}
        titleTestID="MediaUploadQuestion"
        textTestID="MediaUploadSubCopy"
      />
      <View style={tw`mt-6`}>
        <MediaUploadContainer
          appointmentId={appointmentId}
          enableBackground
          enableBorders
          onMediaUpdateSuccess={keepMedia}
        />
      </View>
    </QuestionFrame>
  )
}
