import { useRoute } from '@react-navigation/native'
import { useForm } from 'react-hook-form'
import { useTranslation } from '~/packages/localisation'
import { navigate, type ScreenRoute } from '~/packages/navigation'
import { AnimalProvider, useAnimalContext } from '~/packages/providers'
import { TextField } from '~/packages/ui-kit/molecules'
import { AnimalApiErrorDialog } from '../components/animal-api-error-dialog'
import { StepScreen } from './step-screen'
import { useStep } from './use-step'

export const AnimalFurColorScreen = () => {
  const { params } = useRoute<ScreenRoute<'AnimalFurColorScreen'>>()
  return (
    <AnimalProvider animalId={params.animalId} screenName="AnimalFurColorScreen">
      <FurColorForm {...params} />
    </AnimalProvider>
  )
}

const FurColorForm = ({ animalId, editMode = false }: ScreenRoute<'AnimalFurColorScreen'>['params']) => {
  const { t } = useTranslation({ keyPrefix: 'features.animals' })
  const { animal } = useAnimalContext()
  const { save, isSaving, error } = useStep({
    animalId,
    editMode,
    goOn: () => navigate('AnimalGenderScreen', { animalId }),
  })
  const { control, handleSubmit, formState } = useForm({
    mode: 'onChange',
    defaultValues: { color: animal.color ?? '' },
  })
  const title = t('add_animal_fur_color_title', { name: animal.name })
  const submit = handleSubmit(({ color }) => save({ params: { color } }))

  return (
    <>
      <StepScreen
        testID="AnimalFurColorScreen"
        title={title}
        editMode={editMode}
        buttonTestID={editMode ? 'FurColorSaveButton' : 'FurColorNextButton'}
        disabled={!formState.isValid}
        isSaving={isSaving}
        onSubmit={submit}
      >
        <TextField
          control={control}
          name="color"
          testID="AnimalFurColorInput"
          accessibilityLabel={title}
          placeholder={t('add_animal_fur_color_placeholder')}
          isRequired
          autoFocus
          onSubmitEditing={submit}
        />
      </StepScreen>
      <AnimalApiErrorDialog error={error} />
    </>
  )
}
