import { useRoute } from '@react-navigation/native'
import { useForm } from 'react-hook-form'
import { cutText, useTranslation } from '~/packages/localisation'
import type { ScreenRoute } from '~/packages/navigation'
import { UserProvider, useUserContext } from '~/packages/providers'
import { ANIMAL_CONFIG, getAnimalTypeName } from '~/packages/service-access'
import { TextField } from '~/packages/ui-kit/molecules'
import { AnimalApiErrorDialog } from '../components/animal-api-error-dialog'
import { StepScreen } from './step-screen'
import { useCreateAnimal } from './use-create-animal'
import { useStep } from './use-step'

export const AnimalNameScreen = () => (
  <UserProvider screenName="AnimalNameScreen">
    <NameForm />
  </UserProvider>
)

const NameForm = () => {
  const { t } = useTranslation({ keyPrefix: 'features.animals' })
  const { params } = useRoute<ScreenRoute<'AnimalNameScreen'>>()
  const { animalType, name = '', editMode = false, animalId = 0, earlierPets } = params
  const { user } = useUserContext()
  const { create, isCreating, error: creationError } = useCreateAnimal(earlierPets)
  const { save, isSaving, error: renamingError } = useStep({ animalId, editMode: true })
  const { control, handleSubmit, formState } = useForm({ mode: 'onChange', defaultValues: { name } })

  const title = t('add_animal_name_title', { animalType: getAnimalTypeName(user.countryId, animalType.name) })
  const submit = handleSubmit(typed =>
    editMode ? save({ params: { name: typed.name } }) : create(typed.name, animalType.id),
  )

  return (
    <>
      <StepScreen
        testID="AnimalNameScreen"
        title={title}
        editMode={editMode}
        buttonTestID={editMode ? 'UpdateAnimalNameButton' : 'CreateAnimalNameButton'}
        withArrow={false}
        disabled={!formState.isValid}
        isSaving={isCreating || isSaving}
        onSubmit={submit}
      >
        <TextField
          control={control}
          name="name"
          testID="AnimalNameInput"
          accessibilityLabel={title}
          isRequired
          autoFocus
          autoCapitalize="words"
          autoCorrect={false}
          matchPattern={typed => typed.length >= 2}
          modifyValue={typed => cutText(typed, ANIMAL_CONFIG.NAME_CHARACTER_LIMIT)}
          returnKeyType="next"
          onSubmitEditing={submit}
        />
      </StepScreen>
      <AnimalApiErrorDialog error={editMode ? renamingError : creationError} />
    </>
  )
}
