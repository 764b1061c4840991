import { useRoute } from '@react-navigation/native'
import { useEffect } from 'react'
import { useDispatch } from 'react-redux'
import { navigationRef, type ScreenComponent, type ScreenRoute } from '~/packages/navigation'
import { resetAnimalValidation } from './animal-validation-slice'

type Params = Partial<ScreenRoute<'SelectInsurance'>['params'] & ScreenRoute<'AnimalSelection'>['params']>

/**
 * For a screen that the check before a booking opens. Once it is left, or the way ends with the page of a new pet, that
 * booking is either under way or given up: an insurance that is added later has nothing to do with it. Who goes back
 * before the screen's code is there has given it up too.
 */
export const endsValidation = (Screen: ScreenComponent) => () => {
  const { source, fromValidation } = useRoute().params as Params
  const isFromValidation = fromValidation === true || source === 'insurance-validation'
  const dispatch = useDispatch()

  useEffect(() => {
    if (!isFromValidation) return
    const end = () => void dispatch(resetAnimalValidation())
    const stopListening = navigationRef.addListener('state', () => {
      if (navigationRef.getCurrentRoute()?.name === 'AnimalCreatedScreen') end()
    })
    return () => {
      stopListening()
      end()
    }
  }, [dispatch, isFromValidation])

  return <Screen />
}
