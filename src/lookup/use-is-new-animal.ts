import { useDispatch, useSelector } from 'react-redux'
import { insurerWanted, selectAnimalValidationState } from './animal-validation-slice'

/** Whether the pet is only being added. The insurer list says so to the screens that it leads to. */
export const useIsNewAnimal = () => {
  const dispatch = useDispatch()
  const { isNewAnimal } = useSelector(selectAnimalValidationState)
  return { isNewAnimal, setIsNewAnimal: (value: boolean) => void dispatch(insurerWanted({ isNewAnimal: value })) }
}
