import type { AnimalTypeKey } from '~/packages/constants'
import { colors } from '~/packages/theme'

export enum Species {
  Cat,
  Dog,
  Other,
}

export const getSpecies = (key: AnimalTypeKey) => {
  if (key === 'dog') return Species.Dog
  return key === 'cat' ? Species.Cat : Species.Other
}

const icons = { [Species.Cat]: 'CatIcon', [Species.Dog]: 'DogIcon', [Species.Other]: undefined }

/** What the kit's icon takes to draw a species; pets that are neither dog nor cat have no picture of their own. */
export const getSpeciesIconProps = (species: Species, size = 40) => {
  const icon = icons[species]
  return icon && { icon, fill: colors.accent, size }
}
