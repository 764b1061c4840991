/*
 * Lists the options of a question that takes one answer, with or without pictures. It marks no
 * option as chosen, because the container stores the tapped one and goes on at once.
 */
import { View } from 'react-native'
import { tw } from '~/packages/theme'
import { BasicFramedList } from '~/packages/ui-kit'
import { ListItemAction, ListItemDivider } from '~/packages/ui-kit/molecules'
import type { HealthToolOption, HealthToolQuestion } from '../questionnaire-types'

interface Props {
  question: HealthToolQuestion
  onAnswer: (question: HealthToolQuestion, option: HealthToolOption) => void
}

/** "heavy_plaque_cat" is drawn by `HeavyPlaqueCatIcon`. */
const iconNamed = (id: string) =>
  `${id
    .split('_')
    .map(piece => piece.charAt(0).toUpperCase() + piece.slice(1))
    .join('')}Icon`

/**
 * In a row with a picture the title is the secondary label, while a plain row has it as the
 * primary one. An option without an icon gets no picture but keeps this layout.
 */
const withPicture = ({ slug, title, icon }: HealthToolOption) => ({
  icon: icon
    ? { icon: iconNamed(icon), size: 88, fill: '', testID: `QuestionnaireSingleChoiceQuestionOptionIcon-${slug}` }
    : undefined,
  secondaryLabel: title,
  secondaryLabelExtraStyle: 'text-body text-black-1',
  listItemParentResponsibleForYPadding: true,
})

/** One tap answers it. */
export const SingleChoiceQuestion = ({ question, onAnswer }: Props) => {
  // One picture is enough to change the whole list, so that the rows stay alike. With three
  // options of which only one has an icon, all three go through `withPicture` and get the wider
  // vertical padding. An empty icon name counts as none.
  const hasPictures = question.options.some(({ icon }) => icon)
  return (
    <BasicFramedList
      testID="QuestionnaireSingleChoiceQuestion"
      yMarginActive={false}
      DividerComponent={<ListItemDivider extraStyle="my-0" />}
    >
      {question.options.map(option => (
        <View
          key={option.slug}
          testID="QuestionnaireSingleChoiceQuestionOption"
          style={tw`${hasPictures ? 'px-4 py-3' : 'px-5 py-2'}`}
        >
          <ListItemAction
            testID="QuestionnaireSingleChoiceQuestionOptionItemAction"
            {...(hasPictures ? withPicture(option) : { primaryLabel: option.title })}
            numberOfLinesOverride={{ primaryLabel: 10, secondaryLabel: 10 }}
            onPress={() => onAnswer(question, option)}
          />
        </View>
      ))}
    </BasicFramedList>
  )
}
