import { getSpecies, getSpeciesIconProps, type Animal } from '~/packages/service-access'
import { colors, featureConfigurations } from '~/packages/theme'
import { Icon } from '~/packages/ui-kit/atoms'

const { petIllustrationFallbackIcon, petSelectorVariant } = featureConfigurations.animals

/** The pet that a step is about, above its heading: a dog's or a cat's head, or a paw. One edition shows no pets. */
export const PetHead = ({ animalType }: Pick<Animal, 'animalType'>) => {
  if (petSelectorVariant === 'pill') return null
  if (petSelectorVariant === 'photo') return <Icon icon={petIllustrationFallbackIcon} size={80} fill={colors.accent} />
  const head = getSpeciesIconProps(getSpecies(animalType.key), 80)
  return <Icon {...(head ?? { icon: 'PetsSelectedIcon', size: 80, fill: colors.accent })} />
}
