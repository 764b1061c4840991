import { useRoute } from '@react-navigation/native'
import { handleEventTracker } from '~/packages/analytics'
import { useTranslation } from '~/packages/localisation'
import { useAnimalHeightInput } from '~/packages/measurements'
import { navigate, type ScreenRoute } from '~/packages/navigation'
import { AnimalProvider, useAnimalContext } from '~/packages/providers'
import { HeightInput } from '~/packages/ui-kit'
import { AnimalApiErrorDialog } from '../components/animal-api-error-dialog'
import { FullScreenSpinner } from '../components/full-screen-spinner'
import { StepScreen } from './step-screen'
import { useStep } from './use-step'

export const AnimalHeightScreen = () => {
  const { params } = useRoute<ScreenRoute<'AnimalHeightScreen'>>()
  return (
    <AnimalProvider animalId={params.animalId} screenName="AnimalHeightScreen">
      <HeightForm {...params} />
    </AnimalProvider>
  )
}

const HeightForm = ({ animalId, editMode = false }: ScreenRoute<'AnimalHeightScreen'>['params']) => {
  const { t } = useTranslation({ keyPrefix: 'features.animals' })
  const { animal } = useAnimalContext()
  const { control, fieldName, placeholder, heightUnit, isHeightInvalid, enteredHeightInCm, handleInputError } =
    useAnimalHeightInput({ animal })
  const askForOthers = () => navigate('AnimalMultipleParentsScreen', { animalId })
  const { save, isSaving, error } = useStep({
    animalId,
    editMode,
    goOn: () => {
      handleEventTracker('additional_pet_details_complete')
      askForOthers()
    },
    mayBeLacking: true,
  })
  const title = t('animal_height_question', { animalName: animal.name })
  const submit = () => {
    handleInputError()
    if (!isHeightInvalid) void save({ params: { height: enteredHeightInCm } })
  }

  return (
    <>
      {isSaving ? (
        <FullScreenSpinner testID="AnimalHeightLoader" />
      ) : (
        <StepScreen
          title={title}
          editMode={editMode}
          buttonTestID={editMode ? 'SavePetProfileButton' : 'UpdatePetProfileButton'}
          withArrow={false}
          onSubmit={submit}
          onSkip={askForOthers}
        >
          <HeightInput
            control={control}
            fieldName={fieldName}
            placeholder={placeholder}
            heightUnit={heightUnit}
            accessibilityLabel={title}
          />
        </StepScreen>
      )}
      <AnimalApiErrorDialog error={error} />
    </>
  )
}
