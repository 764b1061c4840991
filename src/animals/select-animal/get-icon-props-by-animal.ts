import { getSpecies, getSpeciesIconProps, type Animal } from '~/packages/service-access'
import { colors } from '~/packages/theme'

/** A dog or a cat in its own colours, or a paw. */
export const getIconPropsByAnimal = ({ animalType }: Pick<Animal, 'animalType'>) => {
  const icon = getSpeciesIconProps(getSpecies(animalType.key))
  return icon ? { ...icon, fill: '' } : { icon: 'PetsIcon', size: 24, fill: colors.icon.default }
}
