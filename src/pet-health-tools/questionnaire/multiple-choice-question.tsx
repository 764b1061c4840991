/*
 * Lists the options of a question that takes several answers, each with a checkbox. It holds no
 * state: a press goes to `onAnswer`, and the checks follow from `chosen`.
 */
import { View } from 'react-native'
import { BasicFramedList } from '~/packages/ui-kit'
import { CheckboxRow } from '~/packages/ui-kit/molecules'
import type { HealthToolOption, HealthToolQuestion } from '../questionnaire-types'

interface Props {
  question: HealthToolQuestion
  /**
   * Compared by slug and not by object, so an option counts as chosen even when the questions have
   * been loaded anew as other objects.
   */
  chosen: HealthToolOption[]
  onAnswer: (question: HealthToolQuestion, option: HealthToolOption) => void
}

export const MultipleChoiceQuestion = ({ question, chosen, onAnswer }: Props) => (
  <BasicFramedList testID="QuestionnaireMultipleChoiceQuestion" yMarginActive={false}>
    {question.options.map(option => (
      <View key={option.slug} testID="QuestionnaireMultipleChoiceQuestionContainer">
        <CheckboxRow
          testID={`QuestionnaireMultipleChoiceQuestionOption-${option.slug}`}
          text={option.title}
          isChecked={chosen.some(({ slug }) => slug === option.slug)}
          onPress={() => onAnswer(question, option)}
        />
      </View>
    ))}
  </BasicFramedList>
)
