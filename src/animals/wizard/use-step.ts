import { useUpdateAnimalMutation, type UpdateAnimalBody, type UpdateAnimalParams } from '~/packages/service-access'
import { useIsHere, useIsOpen } from '~/packages/navigation'
import { useOneAtATime } from '~/packages/ui-kit'
import { useConfirmEdit } from './use-confirm-edit'

interface Change {
  params?: UpdateAnimalParams
  body?: UpdateAnimalBody
}

interface Outcome extends Change {
  isSaved: boolean
}

interface Step {
  animalId: number
  editMode?: boolean
  /** Opens the wizard's next step; a step that only edits has none. */
  goOn?: (outcome: Outcome) => void
  onSaved?: () => void
  /** The wizard goes on although the fact could not be saved: the pet then lacks it. */
  mayBeLacking?: boolean
  /** Leads back to the edited pet, where more than this step is to be closed. */
  close?: () => void
}

/** A step saves its one fact of the pet. Then the wizard goes on, or the edited pet shows again. */
export const useStep = ({ animalId, editMode, goOn, onSaved, mayBeLacking, close }: Step) => {
  const [updateAnimal, { error }] = useUpdateAnimalMutation()
  const confirmEdit = useConfirmEdit()
  const isHere = useIsHere()
  const isOpen = useIsOpen()

  const leadOn = (outcome: Outcome) => (editMode ? confirmEdit(close) : goOn?.(outcome))

  const [save, isSaving] = useOneAtATime(async (change: Change) => {
    const isSaved = !(await updateAnimal({ id: animalId, ...change })).error
    if (isSaved) onSaved?.()
    // An owner who went back or opened something else meanwhile stays there. An edited step only closes itself.
    const isAwaited = editMode ? isOpen() : isHere()
    if (isAwaited && (isSaved || (mayBeLacking && !editMode))) leadOn({ ...change, isSaved })
  })
  return {
    save,
    /** There is nothing new to save. */
    keep: () => leadOn({ isSaved: true }),
    isSaving,
    error,
  }
}
