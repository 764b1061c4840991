import { useNavigation } from '@react-navigation/native'
import { useCallback } from 'react'
import { useDispatch } from 'react-redux'
import { usePause, useVisitEffect } from '~/packages/navigation'
import type { Animal } from '~/packages/service-access'
import { featureConfigurations } from '~/packages/theme'
import { useOneAtATime } from '~/packages/ui-kit'
import { useValidateAnimal } from '~/src/lookup'
import { setAnimal, useSelectService, type Service } from '~/src/services'

/** So long the next screen or dialog takes to cover the services. */
const COVERED_MS = 150

/** Leads from a service to its page, or straight to its booking, once the insurer of the pet agrees. */
export const useServiceChoice = (animal: Animal) => {
  const dispatch = useDispatch()
  const navigation = useNavigation()
  const pause = usePause()
  const { startBookingFlow } = useSelectService()
  const { validateAnimalInsurance, stopWaiting, resetValidateAnimalInsurance, isContinuing } = useValidateAnimal()

  useVisitEffect(useCallback(() => (animal.id ? stopWaiting : undefined), [animal.id, stopWaiting]))

  const goOn = async (selectedAnimal: Animal, service: Service) => {
    resetValidateAnimalInsurance()
    if (!(await validateAnimalInsurance(selectedAnimal, service))) return
    if (featureConfigurations.serviceDetailsScreen.isVisible)
      navigation.navigate('ServiceDetailsScreen', { serviceId: service.id })
    else await startBookingFlow({ selectedAnimal, service })
  }

  const [onServiceSelect, isSelecting] = useOneAtATime(async (service: Service) => {
    if (!animal.id || isContinuing) return
    dispatch(setAnimal(animal))
    await goOn(animal, service).finally(() => pause(COVERED_MS))
  }, animal.id)

  return { onServiceSelect, selectServiceLoading: isSelecting || isContinuing }
}
