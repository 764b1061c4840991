import { navigationRef } from '~/packages/navigation'
import { useCountry, useLazyGetUserQuery } from '~/packages/service-access'
import { useMMKVOverrideUserToken } from '~/packages/storage'

/** Behind the menu the tabs still have a pet of the former owner chosen. */
const startTabsAfresh = () => {
  const root = navigationRef.isReady() ? navigationRef.getRootState() : undefined
  if (!root) return
  navigationRef.resetRoot({
    index: root.index,
    routes: root.routes.map(({ key, name, params }) =>
      name === 'TabNavigator' ? { name, params: { screen: 'Account' } } : { key, name, params },
    ),
  })
}

/** Lets the application act as the user of a token. Once that account is loaded, nothing is left of the former owner. */
export const useActAs = () => {
  const { setOverrideUserToken } = useMMKVOverrideUserToken()
  const [loadUser] = useLazyGetUserQuery()
  const { setSelectedCountryById } = useCountry()

  return async (token: string) => {
    setOverrideUserToken(token)
    const { data: user } = await loadUser()
    if (!user) return
    await setSelectedCountryById(user.countryId)
    startTabsAfresh()
  }
}
