/*
 * Shows either the field for a weight or the last weight with an edit button beside it. The screen
 * owns the editing flag; this component only asks for it to be set, by the button or by focus in
 * the field. The stored weight is converted on display, so it follows the chosen measurement
 * system.
 */
import { View } from 'react-native'
import { convertWeightFromGrams, useTranslation } from '~/packages/localisation'
import type { useAnimalWeightInput } from '~/packages/measurements'
import { colors, tw } from '~/packages/theme'
import { WeightInput } from '~/packages/ui-kit'
import { Icon, Touchable, Typography } from '~/packages/ui-kit/atoms'
import type { RawDataPoint } from '../read-weight-history'

/**
 * Takes its types from the form hook, so a change there shows up here. The props not named in the
 * component go on to WeightInput as they are; measurementSystem and animalTypeKey are held back
 * for the conversion.
 */
interface Props extends Pick<
  ReturnType<typeof useAnimalWeightInput>,
  | 'control'
  | 'fieldName'
  | 'placeholder'
  | 'weightUnit'
  | 'selectableUnit'
  | 'setMeasurementSystem'
  | 'measurementSystem'
> {
  /** Names the field. */
  title: string
  animalTypeKey: string
  hasWeightTrackingData: boolean
  lastWeightTracked?: RawDataPoint
  isEditing: boolean
  setIsEditing: (isEditing: boolean) => void
}

/** The last weight, or the field for the next one. */
export const Input = ({
  title,
  animalTypeKey,
  measurementSystem,
  hasWeightTrackingData,
  lastWeightTracked,
  isEditing,
  setIsEditing,
  weightUnit,
  ...field
}: Props) => {
  const { t } = useTranslation({ keyPrefix: 'features.animal_health.weight_tracker' })

  if (!hasWeightTrackingData || isEditing)
    return (
      <View testID="InputWeightEntry">
        <WeightInput {...field} weightUnit={weightUnit} accessibilityLabel={title} onFocus={() => setIsEditing(true)} />
      </View>
    )

  // The 0 only satisfies the type: the screen derives hasWeightTrackingData from this same
  // weighing, so it exists here.
  const weight = convertWeightFromGrams(measurementSystem, animalTypeKey, lastWeightTracked?.value ?? 0)
  // The empty view is as wide as the edit button, 11 units each, which keeps the weight in the
  // middle of the row.
  return (
    <View testID="InputLastRecordedWeight" style={tw`flex-row items-center justify-center`}>
      <View style={tw`w-11`} />
      <Typography
        testID="AnimalWeightLastRecordedWeight"
        type="h1"
        text={`${weight} ${weightUnit}`}
        textAlign="center"
        maxFontSizeMultiplier={1.1}
        extraStyle="text-typography-h2"
      />
      <Touchable
        testID="InputEditButton"
        accessibilityRole="button"
        accessibilityLabel={t('update_weight')}
        style={tw`h-11 w-11 items-center justify-center`}
        onPress={() => setIsEditing(true)}
      >
        <Icon icon="EditIcon" size={24} fill={colors.accent} />
      </Touchable>
    </View>
  )
}
