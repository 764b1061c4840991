/*
 * Lists what the owner can do after a result, one pressable row for each option. A press hands the
 * option to the function from `useRecommendation`, which is made for this pet and tool. The dental
 * tools end with a disclaimer, the others with a little space.
 */
import { Fragment } from 'react'
import { View } from 'react-native'
import type { HealthToolKey } from '~/packages/constants'
import { useTranslation } from '~/packages/localisation'
import type { Animal } from '~/packages/service-access'
import { colors, featureConfigurations, tw } from '~/packages/theme'
import { Icon, Typography } from '~/packages/ui-kit/atoms'
import { ListItemAction, ListItemDivider } from '~/packages/ui-kit/molecules'
import { Base } from './base'
import type { DentalTool, ResultCard } from './result-card'
import { useRecommendation } from './use-recommendation'

/**
 * Set by the theme for the whole app. Without it the rows keep their height and show only the
 * label.
 */
const { showIcon } = featureConfigurations.healthTools.questionnaireRecommendationScreen

interface Props {
  card: Extract<ResultCard, { type: 'recommendations' }>
  animal: Animal
  tool: HealthToolKey
}

/**
 * A type guard, so that `Disclaimer` can only be given a tool for which it builds a text key. A
 * new dental tool has to be added here too, or its card goes without the disclaimer.
 */
const isDental = (tool: HealthToolKey): tool is DentalTool =>
  tool === 'dental_assessment_dog' || tool === 'dental_assessment_cat'

/** What the owner can do now. */
export const Recommendations = ({ card, animal, tool }: Props) => {
  const follow = useRecommendation(animal, tool)
  // One element used in several places: between the options and, for the dental tools, above the
  // disclaimer. Three options make two dividers, or three with the disclaimer.
  const divider = <ListItemDivider marginLeftOverride={0} marginRightOverride={0} />
  return (
    <Base tool={tool} title={card.title} hideIllustration>
      <View testID="RecommendationsCard" style={tw`mt-4 grow`}>
        {card.options.map((option, position) => (
          <Fragment key={option.key}>
            {position > 0 && divider}
            <View style={tw`min-h-14 flex-row items-center gap-4`}>
              {showIcon && (
                <View style={tw`h-10 w-10 items-center justify-center rounded-full bg-dark`}>
                  <Icon icon={option.icon} size={24} fill={colors.white[1]} />
                </View>
              )}
              <View style={tw`flex-1`}>
                <ListItemAction testID={option.key} primaryLabel={option.primaryLabel} onPress={() => follow(option)} />
              </View>
            </View>
          </Fragment>
        ))}
        {isDental(tool) ? (
          <>
            {divider}
            <Disclaimer tool={tool} />
          </>
        ) : (
          <View style={tw`h-3`} />
        )}
      </View>
    </Base>
  )
}

/**
 * Stands below its use, which works because `Recommendations` reads it only when it renders, after
 * the module has loaded. The automatic top margin pushes it to the bottom when the card is taller
 * than its rows.
 */
const Disclaimer = ({ tool }: { tool: DentalTool }) => {
  // The tool is part of the key: a dog's text is looked up under `dental_assessment_dog`, a cat's
  // under `dental_assessment_cat`, so both need an entry in the translations.
  const { t } = useTranslation({ keyPrefix: 'features.animal_health' })
  return (
    <View style={tw`mt-auto flex-row gap-4 pt-6`}>
      <View style={tw`w-10 items-center`}>
        <Icon icon="InfoIcon" size={24} fill={colors.icon.default} />
      </View>
      <Typography text={t(`${tool}.evaluation.recommendations.policy_disclaimer`)} extraStyle="flex-1 text-black-1" />
    </View>
  )
}
