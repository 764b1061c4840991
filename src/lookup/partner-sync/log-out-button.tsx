import { useTranslation } from '~/packages/localisation'
import { HeaderTextButton } from '~/packages/navigation'
import { useLogout } from '~/src/identity'

/** For who has no policy, or has signed in as somebody else. */
export const LogOutButton = () => {
  const { t } = useTranslation()
  const logout = useLogout()
  return <HeaderTextButton testID="LogoutButton" text={t('features.identity.logout_button')} onPress={logout} />
}
