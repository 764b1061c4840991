import { View } from 'react-native'
import { tw } from '~/packages/theme'
import { BasicFramedList } from '~/packages/ui-kit'
import { Touchable, Typography } from '~/packages/ui-kit/atoms'
import { Checkbox, ListItemDivider } from '~/packages/ui-kit/molecules'
import type { HealthToolOption, HealthToolQuestion } from '../questionnaire-types'

interface Props {
  question: HealthToolQuestion
  chosen: HealthToolOption[]
  onAnswer: (question: HealthToolQuestion, option: HealthToolOption) => void
}

export const MultipleChoiceQuestion = ({ question, chosen, onAnswer }: Props) => (
  <BasicFramedList
    testID="QuestionnaireMultipleChoiceQuestion"
    yMarginActive={false}
    DividerComponent={<ListItemDivider extraStyle="my-0" />}
  >
    {question.options.map(option => {
      const isChosen = chosen.some(({ slug }) => slug === option.slug)
      return (
        <View key={option.slug} testID="QuestionnaireMultipleChoiceQuestionContainer">
          <Touchable
            testID={`QuestionnaireMultipleChoiceQuestionOption-${option.slug}`}
            accessibilityRole="checkbox"
            aria-checked={isChosen}
            activeOpacity={0.5}
            onPress={() => onAnswer(question, option)}
            style={tw`min-h-15 flex-row items-center gap-4 px-5 py-2`}
          >
            <Checkbox checked={isChosen} disablePress />
            <Typography type="primary" text={option.title} extraStyle="flex-1" />
          </Touchable>
        </View>
      )
    })}
  </BasicFramedList>
)
