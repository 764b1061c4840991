import { View } from 'react-native'
import { tw } from '~/packages/theme'
import { BasicFramedList, StepIntro } from '~/packages/ui-kit'
import { ListItemAction } from '~/packages/ui-kit/molecules'

export interface SelectableQuestionOption {
  value: string
  label: string
}

export interface SelectableQuestionProps {
  question: string
  description?: string
  options: SelectableQuestionOption[]
  onOptionSelect: (option: SelectableQuestionOption) => void
  testID?: string
}

/** A question that one tap answers. */
export const SelectableQuestions = ({
  question,
  description,
  options,
  onOptionSelect,
  testID,
}: SelectableQuestionProps) => (
  <>
    <StepIntro title={question} text={description} />
    <View testID={testID} style={tw`mt-6`}>
      <BasicFramedList>
        {options.map(option => (
          <ListItemAction
            key={option.value}
            testID="SelectableQuestionsOption"
            primaryLabel={option.label}
            onPress={() => onOptionSelect(option)}
          />
        ))}
      </BasicFramedList>
    </View>
  </>
)
