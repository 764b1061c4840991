import { useDispatch } from 'react-redux'
import { handleEventTracker } from '~/packages/analytics'
import { navigate, useIsHere } from '~/packages/navigation'
import { featureConfigurations } from '~/packages/theme'
import { useOneAtATime } from '~/packages/ui-kit'
import { pendingHealthAssessmentsApi } from '~/src/pet-health-tools'
import { useRegisterAnimal } from './use-register-animal'

/** Begins a pet's profile. From then on the pet exists, whatever else the owner tells of it. */
export const useCreateAnimal = (earlierPets?: number[]) => {
  const dispatch = useDispatch()
  const isHere = useIsHere()
  const { register, error } = useRegisterAnimal(earlierPets)

  const [create, isCreating] = useOneAtATime(async (name: string, animalTypeId: number) => {
    handleEventTracker('add_pet_name_click')
    const animal = await register(name, animalTypeId)
    if (!animal) return
    dispatch(pendingHealthAssessmentsApi.util.invalidateTags(['PendingHealthAssessments']))
    if (!isHere()) return
    const animalId = animal.id
    if (featureConfigurations.hideInsurancePartners) navigate('AnimalCreatedScreen', { animalId })
    else navigate('InsureAnimalScreen', { animalId, isNewAnimal: true })
  })
  return { create, isCreating, error }
}
