import { useNavigation } from '@react-navigation/native'
import { useState } from 'react'
import { useSelector } from 'react-redux'
import { StackActions, useIsOpen } from '~/packages/navigation'
import { getAnimal } from '~/src/services'

/**
 * The instructions for a booked call take the place of this screen, also where another one lies above it by now. Who has
 * gone back is led on from where they are.
 */
export const useLeadToPreparation = () => {
  const navigation = useNavigation()
  const isOpen = useIsOpen()
  const { id } = useSelector(getAnimal)
  const [animalId] = useState(id)

  return () => {
    const next = StackActions.replace('PreparationInstructionsScreen', { showBookingCompleteDialog: true, animalId })
    navigation.dispatch({ ...next, target: isOpen() ? navigation.getState()?.key : undefined })
  }
}
