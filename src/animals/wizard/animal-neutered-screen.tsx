import { useNavigation, useRoute } from '@react-navigation/native'
import { useTranslation } from '~/packages/localisation'
import { navigate, removeRoute, type ScreenRoute } from '~/packages/navigation'
import { AnimalProvider, useAnimalContext } from '~/packages/providers'
import { AnimalApiErrorDialog } from '../components/animal-api-error-dialog'
import { ChoiceScreen } from '../components/choice-screen'
import { FullScreenSpinner } from '../components/full-screen-spinner'
import { SelectableQuestions } from '../components/selectable-questions'
import { getGenderToSave } from './gender-answers'
import { getSelectableQuestionsProps } from './neutered-question'
import { useStep } from './use-step'

export const AnimalNeuteredScreen = () => {
  const { params } = useRoute<ScreenRoute<'AnimalNeuteredScreen'>>()
  return (
    <AnimalProvider animalId={params.animalId} screenName="AnimalNeuteredScreen">
      <NeuteredQuestion {...params} />
    </AnimalProvider>
  )
}

const NeuteredQuestion = ({
  animalId,
  editMode,
  gender,
  isGenderSaved,
}: ScreenRoute<'AnimalNeuteredScreen'>['params']) => {
  useTranslation() // draws the question again when the texts change
  const { animal } = useAnimalContext()
  const { save, keep, isSaving, error } = useStep({
    animalId,
    editMode,
    goOn: () => navigate('AnimalDateOfBirthScreen', { animalId, dob: animal.birthdate ?? undefined }),
    mayBeLacking: true,
    close: useCloseBothSteps(animalId),
  })
  const chosen = gender ?? animal.gender.value
  // The pet may still be on its way with it.
  const saved = isGenderSaved ? chosen : animal.gender.value

  const select = (answer: string) => {
    const toSave = getGenderToSave(answer, chosen, saved)
    if (toSave) void save({ params: { gender: toSave } })
    else keep()
  }

  return (
    <>
      {isSaving ? (
        <FullScreenSpinner testID="UpdateAnimalLoader" />
      ) : (
        <ChoiceScreen testID="AnimalNeuteredScreen">
          <SelectableQuestions
            {...getSelectableQuestionsProps({ name: animal.name, gender: chosen }, ({ value }) => select(value))}
          />
        </ChoiceScreen>
      )}
      <AnimalApiErrorDialog error={error} />
    </>
  )
}

/** The question belongs to the gender's: both go, and the edited pet shows again. */
const useCloseBothSteps = (animalId: number) => {
  const navigation = useNavigation()
  const { key } = useRoute()

  return () => {
    const routes = navigation.getState()?.routes ?? []
    const below = routes[routes.findIndex(route => route.key === key) - 1]
    if (!routes.some(({ name }) => name === 'EditAnimalScreen')) return navigate('EditAnimalScreen', { animalId })
    if (below?.name === 'AnimalGenderScreen') removeRoute(below.key)
    removeRoute(key)
  }
}
