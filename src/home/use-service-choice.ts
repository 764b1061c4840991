import { useNavigation } from '@react-navigation/native'
import { useCallback, useState } from 'react'
import { useDispatch } from 'react-redux'
import { useLater, useVisitEffect } from '~/packages/navigation'
import type { Animal } from '~/packages/service-access'
import { featureConfigurations } from '~/packages/theme'
import { useValidateAnimal } from '~/src/lookup'
import { setAnimal, useSelectService, type Service } from '~/src/services'

/** So long the next screen or dialog takes to cover the services. */
const COVERED_MS = 150

/** Leads from a service to its page, or straight to its booking, once the insurer of the pet agrees. */
export const useServiceChoice = (animal: Animal) => {
  const dispatch = useDispatch()
  const navigation = useNavigation()
  const later = useLater()
  const { startBookingFlow } = useSelectService()
  const { validateAnimalInsurance, stopWaiting, resetValidateAnimalInsurance, isContinuing } = useValidateAnimal()
  const [isSelecting, setIsSelecting] = useState(false)
  const selectServiceLoading = isSelecting || isContinuing

  useVisitEffect(useCallback(() => (animal.id ? stopWaiting : undefined), [animal.id, stopWaiting]))

  const goOn = async (selectedAnimal: Animal, service: Service) => {
    resetValidateAnimalInsurance()
    if (!(await validateAnimalInsurance(selectedAnimal, service))) return
    if (featureConfigurations.serviceDetailsScreen.isVisible)
      navigation.navigate('ServiceDetailsScreen', { serviceId: service.id })
    else await startBookingFlow({ selectedAnimal, service })
  }

  const onServiceSelect = async (service: Service) => {
    if (!animal.id || selectServiceLoading) return
    setIsSelecting(true)
    dispatch(setAnimal(animal))
    await goOn(animal, service).finally(() => later(COVERED_MS, () => setIsSelecting(false)))
  }

  return { onServiceSelect, selectServiceLoading }
}
