import { useRoute } from '@react-navigation/native'
import { useTranslation } from '~/packages/localisation'
import { navigate, type ScreenRoute } from '~/packages/navigation'
import { AnimalProvider, useAnimalContext, UserProvider } from '~/packages/providers'
import { useGetAnimalGendersQuery } from '~/packages/service-access'
import { AnimalApiErrorDialog } from '../components/animal-api-error-dialog'
import { ChoiceScreen } from '../components/choice-screen'
import { FullScreenSpinner } from '../components/full-screen-spinner'
import { SelectableQuestions } from '../components/selectable-questions'
import { WhenOffered } from '../components/when-offered'
import { getChosenGender } from './gender-answers'
import { isNeuteringAskedFor } from './is-neutering-asked-for'
import { useStep } from './use-step'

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

const GenderQuestion = ({ animalId, editMode = false }: ScreenRoute<'AnimalGenderScreen'>['params']) => {
  const { t } = useTranslation({ keyPrefix: 'features.animals' })
  const { animal, screenName } = useAnimalContext()
  const genders = useGetAnimalGendersQuery(undefined, { refetchOnReconnect: true })
  const asksMore = isNeuteringAskedFor(animal.animalType.key)
  const gender = animal.gender.value
  const { save, isSaving, error } = useStep({
    animalId,
    editMode: editMode && !asksMore,
    goOn: ({ params, isSaved }) =>
      asksMore
        ? navigate('AnimalNeuteredScreen', { animalId, editMode, gender: params?.gender, isGenderSaved: isSaved })
        : navigate('AnimalDateOfBirthScreen', { animalId, dob: animal.birthdate ?? undefined }),
    mayBeLacking: !editMode,
  })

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
                onOptionSelect={({ value }) =>
                  save({ params: { gender: getChosenGender(value, { gender, editMode, asksMore }) } })
                }
              />
            </ChoiceScreen>
          )}
        </WhenOffered>
      )}
      <AnimalApiErrorDialog error={error} />
    </>
  )
}
