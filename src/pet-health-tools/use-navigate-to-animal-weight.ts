import { useNavigation } from '@react-navigation/native'
import { useIsWeightTrackingSupported } from './use-is-weight-tracking-supported'

interface Weighing {
  animalId: number
  editMode?: boolean
  goBackOnSave?: boolean
  /** The weight is a step of adding a pet. */
  isOnboarding?: boolean
}

/** Opens the weight tracker, or the pets' own weight screen where there is none. */
export const useNavigateToAnimalWeight = () => {
  const navigation = useNavigation()
  const isWeightTrackingSupported = useIsWeightTrackingSupported()

  const navigateToAnimalWeight = ({ isOnboarding, ...weighing }: Weighing) => {
    if (!isWeightTrackingSupported) navigation.navigate('AnimalWeightScreen', weighing)
    else if (isOnboarding) navigation.navigate('AnimalWeightTrackerScreen', { ...weighing, isOnboarding })
    else navigation.navigate('HealthToolWeightTrackerScreen', { ...weighing, isOnboarding })
  }
  return { navigateToAnimalWeight }
}
