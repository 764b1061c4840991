import { useDispatch } from 'react-redux'
import { handleEventTracker } from '~/packages/analytics'
import { navigate, useIsOpen } from '~/packages/navigation'
import { useCreateAnimalMutation } from '~/packages/service-access'
import { featureConfigurations } from '~/packages/theme'
import { pendingHealthAssessmentsApi } from '~/src/pet-health-tools'

/** Registers a pet. From then on it exists, whatever else the owner tells of it. */
export const useCreateAnimal = () => {
  const dispatch = useDispatch()
  const isOpen = useIsOpen()
  const [createAnimal, { error, isLoading }] = useCreateAnimalMutation()

  const create = async (name: string, animalTypeId: number) => {
    handleEventTracker('add_pet_name_click')
    const { data: animal } = await createAnimal({ name, animalTypeId })
    if (!animal) return
    dispatch(pendingHealthAssessmentsApi.util.invalidateTags(['PendingHealthAssessments']))
    handleEventTracker('pet_created')
    if (!isOpen()) return
    if (featureConfigurations.hideInsurancePartners) navigate('AnimalCreatedScreen', { animalId: animal.id })
    else navigate('InsureAnimalScreen', { animalId: animal.id, isNewAnimal: true })
  }
  return { create, isCreating: isLoading, error }
}
