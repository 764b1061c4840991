import { useTranslation } from '~/packages/localisation'
import { useAnimalWeightInput } from '~/packages/measurements'
import type { Animal } from '~/packages/service-access'
import { StepPage, WeightInput } from '~/packages/ui-kit'

interface Props {
  animal: Animal
  /** In grams. */
  weight?: number | null
  isSaving?: boolean
  onSubmit: (weightInGrams: number) => void
}

/** Asks for the weight that a dose of medicine is reckoned from. */
export const WeightForm = ({ animal, weight = null, isSaving = false, onSubmit }: Props) => {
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
    <StepPage
      testID="WeightInformationScreen"
      backgroundColor="bg-light"
      title={title}
      text={t('features.booking.weight_information_explanation')}
      buttonProps={{
        testID: 'WeightInformationContinueButton',
        text: t('global.continue'),
        icon: { key: 'ArrowRightIcon', position: 'right' },
        disabled: !isFormValid,
        isLoading: isSaving,
        onPress: submit,
      }}
    >
      <WeightInput {...input} accessibilityLabel={title} />
    </StepPage>
  )
}
