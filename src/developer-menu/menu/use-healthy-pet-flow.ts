/*
 * Builds a menu item that opens the questions screen for the first listed pet, or tells in an
 * alert why it can't.
 */
import { navigate } from '~/packages/navigation'
import { showAlert } from '~/packages/platform/system-alert'
import { useGetAnimalListQuery } from '~/packages/service-access'
import { useShouldShowHealthyPetFlow } from '~/src/animals'
import type { DeveloperMenuItem } from './developer-menu-item'

/** The questions that follow a new pet, for the first pet of the list. */
export const useHealthyPetFlow = () => {
  const { data: animals } = useGetAnimalListQuery()
  const { isFeatureSupported } = useShouldShowHealthyPetFlow()
  // Undefined for an empty list and also while the query has no data yet; a press then ends in the
  // "No animals found" alert.
  const animalId = animals?.[0]?.id

  const useHealthyPetFlowMenuItem: DeveloperMenuItem = {
    title: '🩺 Start healthy pet flow',
    onPress: () => {
      if (!isFeatureSupported)
        showAlert('Something went wrong', 'Healthy Pet Flow is not supported for this app/market')
      else if (!animalId) showAlert('No animals found', 'Please add an animal to start the healthy pet flow.')
      else navigate('HealthyPetQuestionsScreen', { animalId })
    },
  }
  return { useHealthyPetFlowMenuItem }
}
