import { useNavigation, useRoute } from '@react-navigation/native'
import { useTranslation } from '~/packages/localisation'
import { navigate, removeRoute, useIsOpen, type ScreenRoute } from '~/packages/navigation'
import { AnimalProvider, useAnimalContext } from '~/packages/providers'
import { useGetAnimalQuery, useUpdateAnimalMutation } from '~/packages/service-access'
import { AnimalApiErrorDialog } from '../components/animal-api-error-dialog'
import { ChoiceScreen } from '../components/choice-screen'
import { FullScreenSpinner } from '../components/full-screen-spinner'
import { SelectableQuestions } from '../components/selectable-questions'
import { getGenderToSave, getSelectableQuestionsProps } from './neutered-question'
import { useConfirmEdit } from './use-confirm-edit'

export const AnimalNeuteredScreen = () => {
  const { params } = useRoute<ScreenRoute<'AnimalNeuteredScreen'>>()
  return (
    <AnimalProvider animalId={params.animalId} screenName="AnimalNeuteredScreen">
      <NeuteredQuestion editMode={params.editMode} />
    </AnimalProvider>
  )
}

const NeuteredQuestion = ({ editMode = false }: { editMode?: boolean }) => {
  useTranslation() // draws the question again when the texts change
  const { animal } = useAnimalContext()
  const { select, isSaving, error } = useNeuteredAnswer(editMode)
  const gender = animal.gender.value
  // The pet may be on its way with the gender that was chosen a moment ago, on which the question depends.
  const { isFetching } = useGetAnimalQuery(animal.id)

  return (
    <>
      {isSaving || isFetching ? (
        <FullScreenSpinner testID="UpdateAnimalLoader" />
      ) : (
        <ChoiceScreen testID="AnimalNeuteredScreen">
          <SelectableQuestions
            {...getSelectableQuestionsProps({ name: animal.name, gender }, ({ value }) => void select(value))}
          />
        </ChoiceScreen>
      )}
      <AnimalApiErrorDialog error={error} />
    </>
  )
}

const useNeuteredAnswer = (editMode: boolean) => {
  const { animal } = useAnimalContext()
  const [updateAnimal, { error, isLoading }] = useUpdateAnimalMutation()
  const confirmEdit = useConfirmEdit()
  const closeBothSteps = useCloseBothSteps(animal.id)
  const isOpen = useIsOpen()

  const select = async (answer: string) => {
    const gender = getGenderToSave(answer, animal.gender.value)
    const hasFailed = !!gender && !!(await updateAnimal({ id: animal.id, params: { gender } })).error
    if (!isOpen()) return
    if (!editMode) navigate('AnimalDateOfBirthScreen', { animalId: animal.id })
    else if (!hasFailed) confirmEdit(closeBothSteps)
  }
  return { select, isSaving: isLoading, error }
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
