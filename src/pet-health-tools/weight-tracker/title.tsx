/*
 * Heads the weight entry in one of three forms: the question for a first weight, a call to update
 * it, or the date of the last weighing. Onboarding and a missing weight lead to the question;
 * otherwise the editing flag chooses. The same flag drives Input, so cancelling here also closes
 * the field there.
 */
import { View } from 'react-native'
import { formatLongDate, useTranslation } from '~/packages/localisation'
import { colors, tw } from '~/packages/theme'
import { StepIntro } from '~/packages/ui-kit'
import { Icon, Typography } from '~/packages/ui-kit/atoms'
import type { RawDataPoint } from '../read-weight-history'

interface Props {
  /** The question for a weight. */
  title: string
  /** Empty while nobody knows it. */
  animalName: string
  isOnboarding: boolean
  hasWeightTrackingData: boolean
  /**
   * Matters only outside editing, where its date is shown. The screen passes one whenever
   * hasWeightTrackingData is true, so the empty date below is there for the type.
   */
  lastWeightTracked?: RawDataPoint
  isEditing: boolean
  setIsEditing: (isEditing: boolean) => void
}

/** Asks for the weight, or tells when the pet was weighed last. */
export const Title = ({
  title,
  animalName,
  isOnboarding,
  hasWeightTrackingData,
  lastWeightTracked,
  isEditing,
  setIsEditing,
}: Props) => {
  const { t } = useTranslation()
  const { t: tTracker } = useTranslation({ keyPrefix: 'features.animal_health.weight_tracker' })

  // Onboarding keeps the question even once a weight exists. This form has no cancel icon, as
  // without an earlier weight there would be nothing to go back to.
  if (isOnboarding || !hasWeightTrackingData)
    return (
      <View testID="AnimalWeightTitleContainerWithoutData" style={tw`px-6 pt-2`}>
        <StepIntro
          title={title}
          titleTestID="AnimalWeightTitle"
          text={isOnboarding ? t('features.animals.dont_know_the_exact_weight') : undefined}
          textTestID="AnimalWeightTitleOnboardingSubtitle"
        />
      </View>
    )

  // An empty name falls back to a title that has no place for one.
  const updateTitle = animalName ? tTracker('title.update_weight', { animalName }) : tTracker('update_weight')
  // While editing, an empty view on the left matches the width of the cancel icon on the right, so
  // the text stays centred. Cancel only ends the editing and saves nothing.
  return (
    <View testID="AnimalWeightTitleContainerWithData" style={tw`min-h-11 flex-row items-center px-4 pt-4`}>
      {isEditing && <View style={tw`w-11`} />}
      <Typography
        testID="AnimalWeightLastUpdate"
        type={isEditing ? 'primary' : undefined}
        text={
          isEditing
            ? updateTitle
            : tTracker('title.last_update', { date: formatLongDate(lastWeightTracked?.date ?? '') })
        }
        textAlign="center"
        extraStyle={`flex-1 ${isEditing ? '' : 'text-black-1'}`}
      />
      {isEditing && (
        <View testID="AnimalWeightTitleCancelIcon" style={tw`w-11 items-center`}>
          <Icon
            icon="CancelIcon"
            size={24}
            fill={colors.black[2]}
            accessibilityLabel={t('global.cancel')}
            handlePress={() => setIsEditing(false)}
          />
        </View>
      )}
    </View>
  )
}
