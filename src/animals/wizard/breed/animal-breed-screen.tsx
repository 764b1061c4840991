/*
 * Opens the breed step for the pet named in the route and picks its form by the kind of animal:
 * dogs, cats and horses get the search, others the text field.
 */
import { useRoute } from '@react-navigation/native'
import type { AnimalTypeKey } from '~/packages/constants'
import type { ScreenRoute } from '~/packages/navigation'
import { AnimalProvider, useAnimalContext, UserProvider } from '~/packages/providers'
import { AnimalBreedFreeTextScreen } from './animal-breed-free-text-screen'
import { AnimalBreedFuzzySearchScreen } from './animal-breed-fuzzy-search-screen'

/** The service has a list of breeds for these; the breed of all others is typed. */
const FUZZY_SEARCH_ANIMALS_TYPES: AnimalTypeKey[] = ['dog', 'cat', 'horse']

export const AnimalBreedScreen = () => {
  const { params } = useRoute<ScreenRoute<'AnimalBreedScreen'>>()
  return (
    <UserProvider screenName="AnimalBreedScreen">
      <AnimalProvider animalId={params.animalId} screenName="AnimalBreedScreen">
        <BreedOfSpecies />
      </AnimalProvider>
    </UserProvider>
  )
}

/**
 * A component of its own, because useAnimalContext has to be called below the AnimalProvider that
 * AnimalBreedScreen renders.
 */
const BreedOfSpecies = () => {
  const { animal } = useAnimalContext()
  return FUZZY_SEARCH_ANIMALS_TYPES.includes(animal.animalType.key) ? (
    <AnimalBreedFuzzySearchScreen />
  ) : (
    <AnimalBreedFreeTextScreen />
  )
}
