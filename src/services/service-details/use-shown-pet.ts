import { useCallback, useState } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { useGetAnimalQuery, type Animal } from '~/packages/service-access'
import { getAnimal, setAnimal } from '../triage-slice'

/** The pet that the page of a service speaks of: the one of the booking in progress, or the one found for a link. */
export const useShownPet = () => {
  const dispatch = useDispatch()
  const bookingPet = useSelector(getAnimal)
  const [found, setFound] = useState<{ pet: Animal; insteadOf: number }>()

  // Once the owner has chosen another pet, the one that was found no longer counts.
  const chosenPet = found?.insteadOf === bookingPet.id ? found.pet : bookingPet
  const { currentData: freshPet, isFetching } = useGetAnimalQuery(chosenPet.id, {
    skip: chosenPet.id === 0,
    refetchOnMountOrArgChange: true,
    refetchOnFocus: true,
  })
  const pet = freshPet ?? chosenPet

  return {
    pet,
    isPetFetching: isFetching,
    isPetFound: found !== undefined,
    showFoundPet: useCallback(
      (foundPet: Animal) => setFound({ pet: foundPet, insteadOf: bookingPet.id }),
      [bookingPet.id],
    ),
    /** The list of pets marks the one of the booking. */
    bookForShownPet: () => {
      if (pet.id !== bookingPet.id) dispatch(setAnimal(pet))
    },
  }
}
