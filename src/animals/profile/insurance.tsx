import { useTranslation } from '~/packages/localisation'
import { navigate } from '~/packages/navigation'
import { getPolicyNumber, type Animal } from '~/packages/service-access'
import { hasInsurance } from '~/src/lookup'
import { ProfileFact, ProfileSection } from '../components/profile-section'

const getOnPress = (animal: Animal, countryId: number) => {
  const { id: animalId, isAuthenticatedUserAnimalOwner } = animal
  if (!isAuthenticatedUserAnimalOwner) return undefined
  if (hasInsurance(animal, countryId)) return () => navigate('InsuranceDetailsScreen', { animalId })
  return () => navigate('SelectInsurance', { animalId, source: 'animal-overview' })
}

export const getInsuranceProps = (animal: Animal, countryId: number) => ({
  company: animal.insuranceCompany?.name,
  policyNumber: getPolicyNumber(animal),
  onPress: getOnPress(animal, countryId),
})

export const Insurance = ({ company, policyNumber, onPress }: ReturnType<typeof getInsuranceProps>) => {
  const { t } = useTranslation()
  return (
    <ProfileSection testID="EditInsurance" title={t('features.animals.insurance')} onEdit={onPress}>
      {(!!company || !!policyNumber) && <ProfileFact label={company ?? ''} value={policyNumber} />}
    </ProfileSection>
  )
}
