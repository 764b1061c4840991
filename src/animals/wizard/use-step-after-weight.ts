import { Keyboard } from 'react-native'
import { handleEventTracker } from '~/packages/analytics'
import { navigate } from '~/packages/navigation'
import type { Animal } from '~/packages/service-access'
import { featureConfigurations } from '~/packages/theme'
import { useFinishAddAPet } from './use-finish-add-a-pet'

const { familyVetEnabled, sharedPetsEnabled } = featureConfigurations.animals

/** The wizard's way on after the weight, whether it was given or skipped. */
export const useStepAfterWeight = ({ id: animalId, animalType }: Pick<Animal, 'id' | 'animalType'>) => {
  const { finishAddingAPet, petSuccessfullyAddedDialog } = useFinishAddAPet()

  const goOn = (isSkipped = false) => {
    Keyboard.dismiss()
    if (animalType.key === 'horse') return navigate('AnimalHeightScreen', { animalId })
    if (!isSkipped && !familyVetEnabled) handleEventTracker('additional_pet_details_complete')
    if (sharedPetsEnabled) navigate('AnimalMultipleParentsScreen', { animalId })
    else if (familyVetEnabled) navigate('AnimalFamilyVetScreen', { animalId })
    else void finishAddingAPet(animalId)
  }
  return { goOn, petSuccessfullyAddedDialog }
}
