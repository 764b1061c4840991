import { ScrollView } from 'react-native'
import { useTranslation } from '~/packages/localisation'
import { useAnimalWeightInput } from '~/packages/measurements'
import type { Animal } from '~/packages/service-access'
import { tw } from '~/packages/theme'
import { BottomActionsWrapper, StepIntro, WeightInput } from '~/packages/ui-kit'

interface Props {
  animal: Animal
  /** In grams. */
  weight?: number | null
  onSubmit: (weightInGrams: number) => void
}

/** Asks for the weight that a dose of medicine is reckoned from. */
export const WeightForm = ({ animal, weight = null, onSubmit }: Props) => {
  const { t } = useTranslation()
  const { enteredWeightInGrams, isFormValid, handleSubmit, storeMeasurementUnit, ...input } = useAnimalWeightInput({
    animal: { ...animal, weightInGrams: weight },
  })
  const title = t('features.booking.animal_weight_question', { animalName: animal.name })
  const submit = handleSubmit(() => {
    storeMeasurementUnit()
    if (enteredWeightInGrams !== undefined) onSubmit(enteredWeightInGrams)
  })

  return (
    <BottomActionsWrapper
      buttonProps={{
        testID: 'WeightInformationContinueButton',
        text: t('global.continue'),
        icon: { key: 'ArrowRightIcon', position: 'right' },
        disabled: !isFormValid,
        onPress: submit,
      }}
    >
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={tw`gap-1 px-6 pt-2`}>
        <StepIntro title={title} text={t('features.booking.weight_information_explanation')} />
        <WeightInput {...input} accessibilityLabel={title} />
      </ScrollView>
    </BottomActionsWrapper>
  )
}
