import { useRef } from 'react'
import { useDispatch } from 'react-redux'
import { handleEventTracker } from '~/packages/analytics'
import { navigate, useIsOpen } from '~/packages/navigation'
import { featureConfigurations } from '~/packages/theme'
import { useOneAtATime } from '~/packages/ui-kit'
import { pendingHealthAssessmentsApi } from '~/src/pet-health-tools'
import { useRegisterAnimal } from './use-register-animal'

/** Begins a pet's profile. From then on the pet exists, whatever else the owner tells of it. */
export const useCreateAnimal = () => {
  const dispatch = useDispatch()
  const isOpen = useIsOpen()
  const { register, error } = useRegisterAnimal()
  const created = useRef<{ id: number; name: string }>(undefined)

  const [create, isCreating] = useOneAtATime(async (name: string, animalTypeId: number) => {
    handleEventTracker('add_pet_name_click')
    // Who came back to this step goes on with the pet that it made.
    if (created.current?.name !== name.trim()) {
      const animal = await register(name, animalTypeId)
      if (!animal) return
      created.current = { id: animal.id, name: name.trim() }
      dispatch(pendingHealthAssessmentsApi.util.invalidateTags(['PendingHealthAssessments']))
      handleEventTracker('pet_created')
    }
    if (!isOpen()) return
    const { id: animalId } = created.current
    if (featureConfigurations.hideInsurancePartners) navigate('AnimalCreatedScreen', { animalId })
    else navigate('InsureAnimalScreen', { animalId, isNewAnimal: true })
  })
  return { create, isCreating, error }
}
