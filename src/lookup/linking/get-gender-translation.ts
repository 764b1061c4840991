import type { InsuredAnimalPolicy } from '../lookup-records'

/** The key of the text. */
export const getGenderTranslation = ({ gender, neutered }: Pick<InsuredAnimalPolicy, 'gender' | 'neutered'>) => {
  if (gender === 'm') return neutered ? 'features.animals.castrated_male' : 'features.animals.male'
  if (gender === 'f') return neutered ? 'features.animals.castrated_female' : 'features.animals.female'
  return 'features.animals.unknown_gender'
}
