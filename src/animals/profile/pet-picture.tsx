import { View } from 'react-native'
import { getSpecies, getSpeciesIconProps, type Animal } from '~/packages/service-access'
import { colors, featureConfigurations, tw } from '~/packages/theme'
import { Icon, Image } from '~/packages/ui-kit/atoms'

const { petIllustrationFallbackIcon, petSelectorVariant } = featureConfigurations.animals

export const PetPicture = ({ photo, animalType }: Pick<Animal, 'photo' | 'animalType'>) => {
  const speciesIcon = getSpeciesIconProps(getSpecies(animalType.key), 80)
  if (petSelectorVariant === 'pill' || (petSelectorVariant === 'icon' && !speciesIcon)) return null
  return (
    <View style={tw`items-center pb-2`}>
      {petSelectorVariant === 'icon' ? (
        speciesIcon && <Icon {...speciesIcon} />
      ) : photo ? (
        <Image
          testID="AnimalOverviewPhoto"
          source={{ uri: photo }}
          size="l"
          containerStyle="h-[136px] w-[136px] rounded-full"
        />
      ) : (
        <Icon testID="illustrationFallbackIcon" icon={petIllustrationFallbackIcon} size={80} fill={colors.accent} />
      )}
    </View>
  )
}
