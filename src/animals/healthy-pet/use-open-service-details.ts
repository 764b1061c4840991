import { useNavigation } from '@react-navigation/native'
import { useDispatch } from 'react-redux'
import type { Animal } from '~/packages/service-access'
import { setAnimal, type Service } from '~/src/services'

/** Opens the page of a service for the pet. The way back from there leads to the tabs. */
export const useOpenServiceDetails = (animal: Animal) => {
  const dispatch = useDispatch()
  const navigation = useNavigation()

  return (service: Service) => {
    dispatch(setAnimal(animal))
    navigation.navigate('ServiceDetailsScreen', { serviceId: service.id, resetToHomeOnBack: true })
  }
}
