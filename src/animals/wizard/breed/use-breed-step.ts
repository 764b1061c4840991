/*
 * Gathers what both breed screens need: the route's params, the pet, a title and what useStep
 * returns for saving. The way onward is handed to useStep as goOn.
 */
import { useRoute } from '@react-navigation/native'
import { Keyboard } from 'react-native'
import { useTranslation } from '~/packages/localisation'
import { navigate, type ScreenRoute } from '~/packages/navigation'
import { useAnimalContext, useUserContext } from '~/packages/providers'
import { getAnimalTypeName } from '~/packages/service-access'
import { featureConfigurations } from '~/packages/theme'
import { useStep } from '../use-step'

/** What the searched and the typed breed have in common. */
export const useBreedStep = () => {
  const { t } = useTranslation({ keyPrefix: 'features.animals' })
  const { params } = useRoute<ScreenRoute<'AnimalBreedScreen'>>()
  const { animalId, editMode = false } = params
  const { animal } = useAnimalContext()
  const { user } = useUserContext()

  // Fur color comes next where that feature is on, otherwise gender. The keyboard is dismissed
  // first, so it isn't left open over the next screen.
  const goOn = () => {
    Keyboard.dismiss()
    navigate(featureConfigurations.animals.furColorEnabled ? 'AnimalFurColorScreen' : 'AnimalGenderScreen', {
      animalId,
    })
  }
  const animalType = getAnimalTypeName(user.countryId, animal.animalType.name)

  return {
    ...useStep({ animalId, editMode, goOn, mayBeLacking: true }),
    animal,
    params,
    editMode,
    title: t('breed_title', { animalType, name: animal.name }),
  }
}
