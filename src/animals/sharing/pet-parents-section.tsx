import { useMemo } from 'react'
import { View } from 'react-native'
import { useTranslation } from '~/packages/localisation'
import { useUser } from '~/packages/service-access'
import { ListItemAction } from '~/packages/ui-kit/molecules'
import { ProfileSection } from '../components/profile-section'
import { sortPetParents, type PetParentsSectionProps } from './pet-parents'

/** Who has the pet, on its profile. */
export const PetParentsSection = ({ parents, onPress }: PetParentsSectionProps) => {
  const { t } = useTranslation({ keyPrefix: 'features.shared_animals' })
  const { user } = useUser()
  const sorted = useMemo(() => sortPetParents({ parents, currentUserId: user.id }), [parents, user.id])
  if (!sorted?.length) return null

  return (
    <View testID="PetParentsSectionContainer">
      <ProfileSection
        testID="PetParentsSectionHeader"
        title={t('pet_parents')}
        secondaryLabel={onPress && t('subtitle')}
        onEdit={onPress}
      >
        {sorted.map(({ id, name }) => (
          <View key={id} style={{ marginVertical: -4 }}>
            <ListItemAction
              testID={`PetParentsSectionItem-${name}-${id}`}
              infoMode
              secondaryLabel={id === user.id ? `${name} (${t('you')})` : name}
              secondaryLabelExtraStyle="text-black-1"
            />
          </View>
        ))}
      </ProfileSection>
    </View>
  )
}
