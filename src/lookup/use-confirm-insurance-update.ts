/*
 * Picks the screen that follows once a pet has been linked, and then resets the state of the
 * insurance check.
 */
import { useNavigation } from '@react-navigation/native'
import { useDispatch, useSelector } from 'react-redux'
import { navigationRef, startFrom, StackActions } from '~/packages/navigation'
import { useAnimalContext } from '~/packages/providers'
import { useUser } from '~/packages/service-access'
import { resetAnimalValidation, selectAnimalValidationState } from './animal-validation-slice'
import { leaveLookup } from './leave-lookup'

/** Leads on from an insurer that was linked at once. */
export const useConfirmInsuranceUpdate = () => {
  const dispatch = useDispatch()
  const navigation = useNavigation()
  const { animal } = useAnimalContext()
  const { isSignUp } = useUser().user
  const { booking, moveToInsuranceSelection } = useSelector(selectAnimalValidationState)

  const confirmInsuranceUpdate = (animalId = animal.id, isNewAnimal = false) => {
    // The first case that fits wins: a booking of this same pet that waits for an insurer, then
    // sign-up, then a new pet. Otherwise the stack is rebuilt with three routes, where `index: 2`
    // shows the insurance details, and going back leads to the pet and then to the list of pets.
    if (moveToInsuranceSelection && booking?.animal.id === animalId) leaveLookup()
    else if (isSignUp) startFrom('AnimalCreatedScreen', { animalId })
    else if (isNewAnimal) navigation.dispatch(StackActions.push('AnimalCreatedScreen', { animalId }))
    else
      navigationRef.resetRoot({
        index: 2,
        routes: [
          { name: 'TabNavigator', params: { screen: 'Animals' } },
          { name: 'AnimalOverviewScreen', params: { animalId, name: animal.name } },
          { name: 'InsuranceDetailsScreen', params: { animalId } },
        ],
      })
    // Done in each of the cases, so a later link does not take this booking for its own.
    dispatch(resetAnimalValidation())
  }

  return { confirmInsuranceUpdate }
}
