import { navigate } from '~/packages/navigation'
import type { Animal, PetParent } from '~/packages/service-access'

export interface PetParentsSectionProps {
  parents?: PetParent[]
  /** Only the owner manages who sees the pet. */
  onPress?: () => void
}

/** All who have the pet: those it is shared with, its owner, and in any case the one who asks. */
export const getPetParentsSectionProps = ({
  animal: { id: animalId, isSharedWith = [], isSharedBy, isAuthenticatedUserAnimalOwner },
  currentUser,
}: {
  animal: Animal
  currentUser: PetParent
}): PetParentsSectionProps => {
  const others = isSharedBy ? [...isSharedWith, isSharedBy] : isSharedWith
  const parents = others.some(({ id }) => id === currentUser.id) ? [...others] : [...others, currentUser]
  return {
    parents,
    onPress: isAuthenticatedUserAnimalOwner ? () => navigate('AnimalParentsScreen', { animalId, parents }) : undefined,
  }
}

/** The signed-in owner first; the others stay as they are. */
export const sortPetParents = ({ parents, currentUserId }: { parents?: PetParent[]; currentUserId?: number }) =>
  parents && [...parents.filter(({ id }) => id === currentUserId), ...parents.filter(({ id }) => id !== currentUserId)]
