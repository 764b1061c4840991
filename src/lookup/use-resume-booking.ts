import { useDispatch } from 'react-redux'
import { VALIDATION_CONTROLLER } from '~/packages/navigation'
import { useOneAtATime } from '~/packages/ui-kit'
import { useNavigateBooking } from '~/src/booking'
import { resetAnimalValidation, type InterruptedBooking } from './animal-validation-slice'

/** Goes on with the booking that the check of the insurance interrupted, and tells whether it is on its way. */
export const useResumeBooking = () => {
  const dispatch = useDispatch()
  const navigateBooking = useNavigateBooking()

  return useOneAtATime(({ animal, service }: InterruptedBooking) => {
    dispatch(resetAnimalValidation())
    if (service) VALIDATION_CONTROLLER.selectedService.set(service)
    return navigateBooking(animal)
  })
}
