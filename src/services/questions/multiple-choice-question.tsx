/*
 * Draws a question with a checkbox row for each option. It keeps no selection of its own: the
 * caller passes in what is ticked and changes it when a press is reported.
 */
import { ScrollView, View, type ScrollViewProps } from 'react-native'
import { tw } from '~/packages/theme'
import { BasicFramedList, StepIntro } from '~/packages/ui-kit'
import { CheckboxRow } from '~/packages/ui-kit/molecules'

export interface ChoiceItem {
  /**
   * Identifies the row and decides whether it is ticked, so it must be unique among the options.
   */
  key: string
  text: string
  reference: string
  id: string
}

interface Props {
  question: string
  subCopy?: string
  options: ChoiceItem[]
  /**
   * Matched to the options by key, so these may be newly built objects.
   */
  selectedOptions: ChoiceItem[]
  /**
   * Called for ticking and unticking alike; the caller has to tell the two apart.
   */
  onOptionSelect: (option: ChoiceItem) => void
  /** For the scroll view round the options. */
  scrollViewProps?: ScrollViewProps
  testID?: string
}

/** A question with several answers. */
export const MultipleChoiceQuestion = ({
  question,
  subCopy,
  options,
  selectedOptions,
  onOptionSelect,
  scrollViewProps,
  testID,
}: Props) => (
  <>
    <StepIntro title={question} text={subCopy} textTestID="MultipleChoiceQuestionSubCopy" />
    <ScrollView {...scrollViewProps}>
      <View style={tw`mt-6`}>
        <BasicFramedList testID={testID} yMarginActive={false}>
          {options.map(option => (
            <CheckboxRow
              key={option.key}
              testID="MultipleChoiceQuestionOption"
              text={option.text}
              isChecked={selectedOptions.some(({ key }) => key === option.key)}
              onPress={() => onOptionSelect(option)}
            />
          ))}
        </BasicFramedList>
      </View>
    </ScrollView>
  </>
)
