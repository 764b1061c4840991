import { useRoute } from '@react-navigation/native'
import { useTranslation } from '~/packages/localisation'
import { navigate, useIsOpen, type ScreenRoute } from '~/packages/navigation'
import { AnimalProvider, useAnimalContext, UserProvider } from '~/packages/providers'
import { useGetAnimalGendersQuery, useUpdateAnimalMutation } from '~/packages/service-access'
import { AnimalApiErrorDialog } from '../components/animal-api-error-dialog'
import { ChoiceScreen } from '../components/choice-screen'
import { FullScreenSpinner } from '../components/full-screen-spinner'
import { SelectableQuestions } from '../components/selectable-questions'
import { WhenOffered } from '../components/when-offered'
import { isNeuteringAskedFor } from './is-neutering-asked-for'
import { useConfirmEdit } from './use-confirm-edit'

export const AnimalGenderScreen = () => {
  const { params } = useRoute<ScreenRoute<'AnimalGenderScreen'>>()
  return (
    <UserProvider screenName="AnimalGenderScreen">
      <AnimalProvider animalId={params.animalId} screenName="AnimalGenderScreen">
        <GenderQuestion {...params} />
      </AnimalProvider>
    </UserProvider>
  )
}

const GenderQuestion = ({ animalId, editMode }: ScreenRoute<'AnimalGenderScreen'>['params']) => {
  const { t } = useTranslation({ keyPrefix: 'features.animals' })
  const { animal, screenName } = useAnimalContext()
  const genders = useGetAnimalGendersQuery(undefined, { refetchOnReconnect: true })
  const { select, isSaving, error } = useGenderAnswer({ animalId, editMode })

  return (
    <>
      {isSaving ? (
        <FullScreenSpinner testID="AnimalGenderLoader" />
      ) : (
        <WhenOffered
          request={genders}
          loaderTestID="AnimalGenderLoader"
          missing={`[${screenName}] No animal genders provided!`}
        >
          {offered => (
            <ChoiceScreen testID="AnimalGenderScreen">
              <SelectableQuestions
                testID="SelectableQuestions"
                question={t('animal_gender_question', { animalName: animal.name })}
                options={Object.entries(offered[`${animal.animalType.id}`] ?? offered.all ?? {}).map(
                  ([value, label]) => ({ value, label }),
                )}
                onOptionSelect={({ value }) => void select(value)}
              />
            </ChoiceScreen>
          )}
        </WhenOffered>
      )}
      <AnimalApiErrorDialog error={error} />
    </>
  )
}

const useGenderAnswer = ({ animalId, editMode = false }: ScreenRoute<'AnimalGenderScreen'>['params']) => {
  const { animal } = useAnimalContext()
  const [updateAnimal, { error, isLoading }] = useUpdateAnimalMutation()
  const confirmEdit = useConfirmEdit()
  const isOpen = useIsOpen()

  const select = async (gender: string) => {
    const answer = await updateAnimal({ id: animalId, params: { gender } })
    if (!isOpen() || (editMode && answer.error)) return
    if (isNeuteringAskedFor(animal.animalType.key)) navigate('AnimalNeuteredScreen', { animalId, editMode })
    else if (editMode) confirmEdit()
    else navigate('AnimalDateOfBirthScreen', { animalId })
  }
  return { select, isSaving: isLoading, error }
}
