/*
 * Shows the button below the pets: one that adds a pet, or the resync of pets where the
 * configuration turns adding off. Adding tracks the click under the screen it came from and then
 * opens the choice of animal types.
 */
import { useNavigation, useRoute } from '@react-navigation/native'
import { handleEventTracker } from '~/packages/analytics'
import { useTranslation } from '~/packages/localisation'
import { featureConfigurations } from '~/packages/theme'
import { Button } from '~/packages/ui-kit/molecules'
import { ResyncAnimals } from '~/src/lookup'

const AddAnimalButton = () => {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const { name: screen } = useRoute()

  const addAnimal = () => {
    // Any route other than "Home" is counted as the list of pets.
    handleEventTracker(screen === 'Home' ? 'home_add_pet_click' : 'my_pets_add_pet_click')
    navigation.navigate('AnimalTypesScreen')
  }
  return (
    <Button
      testID="AddAnimalButton"
      type="tertiary"
      text={t('features.animals.add_pet')}
      icon={{ key: 'PlusIcon', position: 'left' }}
      onPress={addAnimal}
    />
  )
}

/** Where the insurer sends the pets, none can be added. */
export const AddOrResyncAnimalsButton = () =>
  featureConfigurations.addAnimalEnabled ? <AddAnimalButton /> : <ResyncAnimals />
