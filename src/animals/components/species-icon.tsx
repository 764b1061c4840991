import { View } from 'react-native'
import type { AnimalTypeKey } from '~/packages/constants'
import { getSpecies, getSpeciesIconProps } from '~/packages/service-access'
import { tw } from '~/packages/theme'
import { Icon } from '~/packages/ui-kit/atoms'

/** A large dog or cat; other species have no picture. */
export const SpeciesIcon = ({ animalTypeKey }: { animalTypeKey?: AnimalTypeKey }) => {
  const icon = animalTypeKey && getSpeciesIconProps(getSpecies(animalTypeKey), 80)
  if (!icon) return null
  return (
    <View testID="SpeciesIcon" style={tw`m-2 items-center`}>
      <Icon {...icon} />
    </View>
  )
}
