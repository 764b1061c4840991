import { useRoute } from '@react-navigation/native'
import { useTranslation } from '~/packages/localisation'
import { useAnimalWeightInput } from '~/packages/measurements'
import { removeRoute, type ScreenRoute } from '~/packages/navigation'
import { AnimalProvider, useAnimalContext } from '~/packages/providers'
import { WeightInput } from '~/packages/ui-kit'
import { AnimalApiErrorDialog } from '../components/animal-api-error-dialog'
import { StepScreen } from './step-screen'
import { useStep } from './use-step'
import { useStepAfterWeight } from './use-step-after-weight'

export const AnimalWeightScreen = () => {
  const { params } = useRoute<ScreenRoute<'AnimalWeightScreen'>>()
  return (
    <AnimalProvider animalId={params.animalId} screenName="AnimalWeightScreen">
      <WeightForm />
    </AnimalProvider>
  )
}

const WeightForm = () => {
  const { t } = useTranslation({ keyPrefix: 'features.animals' })
  const { key, params } = useRoute<ScreenRoute<'AnimalWeightScreen'>>()
  const { animalId, editMode = false, goBackOnSave = false } = params
  const { animal } = useAnimalContext()
  const { goOn, petSuccessfullyAddedDialog } = useStepAfterWeight(animal)
  const { save, isSaving, error } = useStep({
    animalId,
    editMode,
    goOn: () => (goBackOnSave ? removeRoute(key) : goOn()),
    mayBeLacking: !goBackOnSave,
  })
  const { isFormValid, enteredWeightInGrams, handleSubmit, storeMeasurementUnit, ...input } = useAnimalWeightInput({
    animal,
  })
  const title = t('how_much_does_animal_weigh', { name: animal.name })
  const isSingle = editMode || goBackOnSave
  const submit = handleSubmit(() => {
    storeMeasurementUnit()
    return save({ params: { weightInGrams: enteredWeightInGrams } })
  })

  return (
    <>
      <StepScreen
        testID="AnimalWeightScreen"
        title={title}
        titleTestID="AnimalWeightTitle"
        text={t('dont_know_the_exact_weight')}
        editMode={isSingle}
        buttonTestID={isSingle ? 'SaveAnimalWeightButton' : 'AnimalWeightButton'}
        disabled={!isFormValid}
        isSaving={isSaving}
        onSubmit={submit}
        onSkip={() => goOn(true)}
      >
        <WeightInput {...input} accessibilityLabel={title} />
      </StepScreen>
      {petSuccessfullyAddedDialog}
      <AnimalApiErrorDialog error={error} />
    </>
  )
}
