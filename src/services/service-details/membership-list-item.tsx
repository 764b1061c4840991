/*
 * Draws one row with the names of the owner's memberships, which opens the screen where they are
 * managed. It fetches the list itself, so its parent passes nothing in.
 */
import { useNavigation } from '@react-navigation/native'
import { useTranslation } from '~/packages/localisation'
import { colors } from '~/packages/theme'
import { ListItemAction } from '~/packages/ui-kit/molecules'
import { useFetchMembershipsQuery } from '~/src/identity'

/** The owner's memberships, which may make the consultation cheaper. */
export const MembershipListItem = () => {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const { data: memberships } = useFetchMembershipsQuery()
  // Covers a list that has not arrived and one that is empty. Otherwise a membership without a
  // title goes by its partner's name.
  if (!memberships?.length) return null
  return (
    <ListItemAction
      testID="ServiceDetailsScreenInsurance"
      primaryLabel={t('features.identity.membership')}
      value={memberships.map(({ title, partner }) => title ?? partner.name).join(', ')}
      valueStyle="text-black-1"
      icon={{ icon: 'EditIcon', size: 24, fill: colors.icon.default }}
      iconOnRight
      onPress={() => navigation.navigate('MembershipsManagementScreen')}
    />
  )
}
