/*
 * Shows a list of options and sends the one that is tapped at once.
 */
import { SelectableQuestion } from '~/packages/ui-kit'
import { QuestionFrame } from './question-frame'
import { useQuestion } from './use-question'

/** A question that one tap answers. */
export const SingleChoiceScreen = () => {
  const { question, answer, ...request } = useQuestion<'SingleChoiceScreen'>()
  // The list gets the reference as key and the visible text as text. A tap hands both back: the
  // reference goes to the service, the text to the event.
  return (
    <QuestionFrame testID="SingleChoiceScreen" question={question} {...request}>
      <SelectableQuestion
        testID="SelectableQuestionSingleChoice"
        question={question.key}
        subCopy={question.cta?.description}
        options={question.answers.map(({ key, reference }) => ({ key: reference, text: key }))}
        onOptionSelect={({ key: reference, text }) => answer([{ reference }], text)}
        scrollViewProps={{ scrollEnabled: false }}
      />
    </QuestionFrame>
  )
}
