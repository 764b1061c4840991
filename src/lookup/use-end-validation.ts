import { useEffect } from 'react'
import { useDispatch } from 'react-redux'
import { navigationRef, VALIDATION_CONTROLLER } from '~/packages/navigation'
import { resetAnimalValidation } from './animal-validation-slice'

/**
 * For a screen that the check before a booking has opened. Once it is left, or the way ends with the page of a new pet,
 * that booking is either under way or given up: an insurance that is added later has nothing to do with it.
 */
export const useEndValidation = (isFromValidation: boolean) => {
  const dispatch = useDispatch()
  useEffect(() => {
    if (!isFromValidation) return
    const end = () => {
      dispatch(resetAnimalValidation())
      VALIDATION_CONTROLLER.selectedService.reset()
    }
    const stopListening = navigationRef.addListener('state', () => {
      if (navigationRef.getCurrentRoute()?.name === 'AnimalCreatedScreen') end()
    })
    return () => {
      stopListening()
      end()
    }
  }, [dispatch, isFromValidation])
}
