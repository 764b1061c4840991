import { useUpdateAnimalMutation, type UpdateAnimalBody, type UpdateAnimalParams } from '~/packages/service-access'
import { useIsOpen } from '~/packages/navigation'
import { useConfirmEdit } from './use-confirm-edit'

interface Step {
  animalId: number
  editMode?: boolean
  /** Opens the wizard's next step; a step that only edits has none. */
  goOn?: () => void
  /** The wizard goes on although the fact could not be saved: the pet then lacks it. */
  mayBeLacking?: boolean
}

/** A step saves its one fact of the pet. Then the wizard goes on, or the edited pet shows again. */
export const useStep = ({ animalId, editMode, goOn, mayBeLacking }: Step) => {
  const [updateAnimal, { error, isLoading }] = useUpdateAnimalMutation()
  const confirmEdit = useConfirmEdit()
  const isOpen = useIsOpen()

  const save = async (change: { params?: UpdateAnimalParams; body?: UpdateAnimalBody }) => {
    const answer = await updateAnimal({ id: animalId, ...change })
    const isSaved = !answer.error
    // An owner who went back meanwhile stays there.
    if (!isOpen()) return isSaved
    if (!editMode && (isSaved || mayBeLacking)) goOn?.()
    if (editMode && isSaved) confirmEdit()
    return isSaved
  }
  return { save, isSaving: isLoading, error }
}
