import type { MeasurementSystem } from '~/packages/constants'
import { formatWeight, formatYearMonthDay, t, useTranslation } from '~/packages/localisation'
import { navigate } from '~/packages/navigation'
import { AnimalAllGender, type Animal } from '~/packages/service-access'
import { useIsWeightTrackingSupported } from '~/src/pet-health-tools'
import { ProfileFact, ProfileSection } from '../components/profile-section'

const genders = {
  [AnimalAllGender.MALE]: 'male',
  [AnimalAllGender.FEMALE]: 'female',
  [AnimalAllGender.SPAYED]: 'castrated_female',
  [AnimalAllGender.NEUTERED]: 'castrated_male',
  [AnimalAllGender.UNKNOWN]: 'unknown_gender',
} as const

const isKnown = (value: string): value is keyof typeof genders => value in genders

export const getGender = (value: string) => t(`features.animals.${genders[isKnown(value) ? value : 'u']}`)

/** Only the owner may change a pet. */
export const getBasicInformationProps = (animal: Animal, measurementSystem: MeasurementSystem) => ({
  breed: animal.race,
  gender: getGender(animal.gender.value),
  dateOfBirth: animal.birthdate,
  weight: animal.weightInGrams
    ? formatWeight({
        weightInGrams: animal.weightInGrams,
        animalTypeKey: animal.animalType.key,
        measurementSystem,
      })
    : undefined,
  incompleteAnimal: animal.isIncomplete,
  onPress: animal.isAuthenticatedUserAnimalOwner
    ? () => navigate('EditAnimalScreen', { animalId: animal.id })
    : undefined,
})

type Props = ReturnType<typeof getBasicInformationProps>

export const BasicInformation = ({ breed, gender, dateOfBirth, weight, incompleteAnimal, onPress }: Props) => {
  const { t } = useTranslation({ keyPrefix: 'features.animals' })
  const isWeightTrackingSupported = useIsWeightTrackingSupported()
  return (
    <ProfileSection
      testID="EditBasicInformationHeader"
      title={t('basic_information')}
      pill={incompleteAnimal ? { text: t('complete_profile'), variant: 'active', size: 'small' } : undefined}
      onEdit={onPress}
    >
      {!!breed && <ProfileFact label={t('breed')} value={breed} />}
      <ProfileFact label={t('gender')} value={gender} />
      {!!dateOfBirth && <ProfileFact label={t('date_of_birth')} value={formatYearMonthDay(dateOfBirth)} />}
      {!!weight && !isWeightTrackingSupported && <ProfileFact label={t('weight')} value={weight} />}
    </ProfileSection>
  )
}
