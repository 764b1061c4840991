import { View } from 'react-native'
import { colors, tw } from '~/packages/theme'
import { BasicFramedList, StepIntro } from '~/packages/ui-kit'
import { Icon } from '~/packages/ui-kit/atoms'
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
  /** The option that holds so far has a check mark. */
  knownAnswer?: string
  testID?: string
}

/** A question that one tap answers. */
export const SelectableQuestions = ({
  question,
  description,
  options,
  onOptionSelect,
  knownAnswer,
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
            value={option.value === knownAnswer && <Icon icon="CheckMarkIcon" size={24} fill={colors.accent} />}
            onPress={() => onOptionSelect(option)}
          />
        ))}
      </BasicFramedList>
    </View>
  </>
)
