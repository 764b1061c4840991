import { useRoute } from '@react-navigation/native'
import { useForm } from 'react-hook-form'
import { handleEventTracker } from '~/packages/analytics'
import { useTranslation } from '~/packages/localisation'
import type { ScreenRoute } from '~/packages/navigation'
import { AnimalProvider, useAnimalContext } from '~/packages/providers'
import { TextField } from '~/packages/ui-kit/molecules'
import { AnimalApiErrorDialog } from '../components/animal-api-error-dialog'
import { StepScreen } from './step-screen'
import { useFinishAddAPet } from './use-finish-add-a-pet'
import { useStep } from './use-step'

export const AnimalFamilyVetScreen = () => {
  const { params } = useRoute<ScreenRoute<'AnimalFamilyVetScreen'>>()
  return (
    <AnimalProvider animalId={params.animalId} screenName="AnimalFamilyVetScreen">
      <AnimalFamilyVetScreenInner {...params} />
    </AnimalProvider>
  )
}

const AnimalFamilyVetScreenInner = ({ animalId, editMode = false }: ScreenRoute<'AnimalFamilyVetScreen'>['params']) => {
  const { t } = useTranslation({ keyPrefix: 'features.animals' })
  const { animal } = useAnimalContext()
  const { finishAddingAPet, petSuccessfullyAddedDialog } = useFinishAddAPet()
  const { save, isSaving, error } = useStep({
    animalId,
    editMode,
    goOn: () => finishAddingAPet(animalId),
    onSaved: () => handleEventTracker('additional_pet_details_complete'),
  })
  const { control, handleSubmit, formState } = useForm({
    mode: 'onChange',
    defaultValues: { familyVet: animal.familyVet ?? '' },
  })
  const title = t('family_vet_title')
  const submit = handleSubmit(({ familyVet }) => save({ params: { familyVet } }))

  return (
    <>
      <StepScreen
        testID="AnimalFamilyVetScreen"
        title={title}
        editMode={editMode}
        buttonTestID={editMode ? 'FamilyVetSaveButton' : 'FamilyVetNextButton'}
        disabled={!formState.isValid}
        isSaving={isSaving}
        onSubmit={submit}
        onSkip={() => finishAddingAPet(animalId)}
      >
        <TextField
          control={control}
          name="familyVet"
          testID="AnimalFamilyVetInput"
          accessibilityLabel={title}
          isRequired
          autoFocus
          matchPattern={typed => typed.length >= 2}
          onSubmitEditing={submit}
        />
      </StepScreen>
      {petSuccessfullyAddedDialog}
      <AnimalApiErrorDialog error={error} />
    </>
  )
}
