/*
 * Draws an account row that opens the membership management screen, followed by its own divider.
 */
import { useNavigation } from '@react-navigation/native'
import { useTranslation } from '~/packages/localisation'
import { featureConfigurations } from '~/packages/theme'
import { ListItemAction } from '~/packages/ui-kit/molecules'
import { AccountDivider } from '../account-parts'

/** The way to the owner's memberships, in the editions that have them. */
export const MembershipInfo = () => {
  const { t } = useTranslation()
  const navigation = useNavigation()
  // Returning null drops the divider along with the row, so no stray line is left; the check
  // follows the hooks, which have to run on each render.
  if (!featureConfigurations.accountScreen.membershipsManagement) return null
  return (
    <>
      <ListItemAction
        testID="MembershipInfo"
        primaryLabel={t('features.identity.memberships.manage_membership')}
        onPress={() => navigation.navigate('MembershipsManagementScreen')}
      />
      <AccountDivider />
    </>
  )
}
