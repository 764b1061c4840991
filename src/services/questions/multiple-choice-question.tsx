import { ScrollView, View, type ScrollViewProps } from 'react-native'
import { tw } from '~/packages/theme'
import { StepIntro } from '~/packages/ui-kit'
import { Touchable, Typography } from '~/packages/ui-kit/atoms'
import { Checkbox } from '~/packages/ui-kit/molecules'

export interface ChoiceItem {
  key: string
  text: string
  reference: string
  id: string
}

interface Props {
  question: string
  subCopy?: string
  options: ChoiceItem[]
  selectedOptions: ChoiceItem[]
  onOptionSelect: (option: ChoiceItem) => void
  /** For the scroll view round the options. */
  scrollViewProps?: ScrollViewProps
  testID?: string
}

/** A question with several answers. Box and rows measure what those of `SelectableQuestion` do. */
export const MultipleChoiceQuestion = ({
  question,
  subCopy,
  options,
  selectedOptions,
  onOptionSelect,
  scrollViewProps,
  testID,
}: Props) => {
  const isSelected = ({ key }: ChoiceItem) => selectedOptions.some(selected => selected.key === key)
  return (
    <>
      <StepIntro title={question} text={subCopy} textTestID="MultipleChoiceQuestionSubCopy" />
      <ScrollView {...scrollViewProps}>
        <View testID={testID} style={tw`mt-6 rounded-small border border-black-5 bg-light`}>
          {options.map((option, position) => (
            <Touchable
              key={option.key}
              testID="MultipleChoiceQuestionOption"
              accessibilityRole="checkbox"
              aria-checked={isSelected(option)}
              activeOpacity={0.5}
              onPress={() => onOptionSelect(option)}
              style={tw`min-h-15 flex-row items-center gap-4 px-4 py-3 ${
                position < options.length - 1 ? 'border-b border-black-5' : ''
              }`}
            >
              <Checkbox disablePress checked={isSelected(option)} />
              <View style={tw`shrink`}>
                <Typography type="primary" text={option.text} />
              </View>
            </Touchable>
          ))}
        </View>
      </ScrollView>
    </>
  )
}
