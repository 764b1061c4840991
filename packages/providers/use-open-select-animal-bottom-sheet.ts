import { Config } from '~/packages/constants'
import { useBottomSheet } from '~/packages/navigation'
import type { Animal } from '~/packages/service-access'
import { computeSnapPoints } from './sheet-height'

interface Choice {
  animals?: Animal[]
  selectedAnimalId?: number
  selectedService?: ReactNavigation.SheetParamList['SelectAnimalBottomSheet']['selectedService']
}

/** Opens the sheet in which the owner turns to another pet: of the given ones, or of those that a service is for. */
export const useOpenSelectAnimalBottomSheet = () => {
  const { openBottomSheet } = useBottomSheet()

  const openSelectAnimalBottomSheet = ({ animals, selectedAnimalId, selectedService }: Choice) => {
    if (animals && selectedAnimalId)
      openBottomSheet('SelectAnimalBottomSheet', {
        snapPoints: computeSnapPoints(animals.length),
        animals,
        selectedPetId: selectedAnimalId,
        detailsType: 'age-and-breed',
        selectedService,
      })
    else
      openBottomSheet('SelectAnimalBottomSheet', {
        snapPoints: ['30%', '70%'],
        detailsType: Config.APP_NAME === 'Orvinta' ? 'age-and-breed' : 'insurance',
        selectedService,
      })
  }

  return { openSelectAnimalBottomSheet }
}
