import { StepIntro } from '~/packages/ui-kit'
import { QuestionFrame } from './question-frame'
import { useQuestion } from './use-question'

/** Asks for photos and videos; none are needed. */
export const MediaUploadScreen = () => {
  const { question, answer, ...request } = useQuestion<'MediaUploadScreen'>()

  return (
    <QuestionFrame
      testID="MediaUploadScreen"
      question={question}
      {...request}
      next={{ testID: 'MediaUploadScreenNext', onPress: () => answer(undefined, []) }}
    >
      <StepIntro
        title={question.key}
        text={question.cta?.description}
        titleTestID="MediaUploadQuestion"
        textTestID="MediaUploadSubCopy"
      />
    </QuestionFrame>
  )
}
