/*
 * Asks a question that takes several answers and holds the selection. Options are turned into list
 * items for display and back again on a press, and the button sends references to the service and
 * texts to the event.
 */
import { useCallback, useState } from 'react'
import { useTriagePreviousAnswer } from '../journey/use-triage-previous-answer'
import type { TriageOption } from '../triage-node'
import { MultipleChoiceQuestion } from './multiple-choice-question'
import { QuestionFrame } from './question-frame'
import { useQuestion } from './use-question'

/**
 * The names shift here: the key of an option is its visible text, so it becomes text, and the
 * reference becomes the key that tells rows apart.
 */
const asItem = ({ key: text, reference, id }: TriageOption) => ({ key: reference, text, reference, id })

export const MultipleChoiceScreen = () => {
  const { question, answer, ...request } = useQuestion<'MultipleChoiceScreen'>()
  const { answers: options, history } = question
  const earlier = history?.answers
  const [selected, setSelected] = useState<TriageOption[]>([]) // in the order of selection

  // Replaces the whole selection, with an empty one if there is no history. The id is looked up
  // among the options by the answer's text.
  const showEarlier = useCallback(
    () =>
      setSelected(
        (earlier ?? []).map(({ answerText, answerReference }) => ({
          key: answerText,
          reference: answerReference,
          id: options.find(({ key }) => key === answerText)?.id ?? '',
        })),
      ),
    [earlier, options],
  )
  useTriagePreviousAnswer(showEarlier)

  const toggle = ({ text: key, reference, id }: ReturnType<typeof asItem>) => {
    // Taking the option out first shows whether it was ticked: a shorter list means it was, and
    // that list stays. Otherwise the option goes to the end.
    const others = selected.filter(option => option.reference !== reference)
    setSelected(others.length < selected.length ? others : [...selected, { key, reference, id }])
  }

  return (
    <QuestionFrame
      testID="MultipleChoiceScreen"
      question={question}
      {...request}
      next={{
        testID: 'MultipleChoiceScreenSubmitButton',
        disabled: selected.length === 0,
        onPress: () =>
          answer(
            selected.map(({ reference }) => ({ reference })),
            selected.map(({ key }) => key),
          ),
      }}
    >
      <MultipleChoiceQuestion
        testID="MultipleChoiceQuestion"
        question={question.key}
        subCopy={question.cta?.description}
        options={options.map(asItem)}
        selectedOptions={selected.map(asItem)}
        onOptionSelect={toggle}
        scrollViewProps={{ scrollEnabled: false }}
      />
    </QuestionFrame>
  )
}
