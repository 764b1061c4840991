/*
 * Requests a test user and then goes one of three ways. With somebody signed in, the token is
 * handed to actAs and the screen stays open. Signed out, the token is stored as the override
 * first; a newcomer then passes through the sign-up handling, and anybody else gets a market
 * selected and lands on the home screen.
 */
import { resetToHome } from '~/packages/navigation'
import { showAlert } from '~/packages/platform/system-alert'
import { useCountry, useUserLocale } from '~/packages/service-access'
import { useMMKVOverrideUserToken } from '~/packages/storage'
import { useOneAtATime } from '~/packages/ui-kit'
import { useHandleTokenReceived } from '~/src/identity'
import { useActAs } from '../use-act-as'
import { requestTestUser, type WantedUser } from './request-test-user'

/** Has a user made up, and lets the application act as that one. */
export const useGenerateTestUser = (isSignedOut: boolean) => {
  const { locale: language } = useUserLocale()
  const { setOverrideUserToken } = useMMKVOverrideUserToken()
  const { setSelectedCountryById } = useCountry()
  const actAs = useActAs()
  const { isLoading, isInterrupted, handleTokenReceived, goOn } = useHandleTokenReceived()

  const [generate] = useOneAtATime(async (wanted: Omit<WantedUser, 'language'>) => {
    try {
      const token = await requestTestUser({ ...wanted, language })
      if (!token) return showAlert('Error', 'Failed to generate test user')
      if (!isSignedOut) {
        void actAs(token)
        return showAlert('User token generated and set')
      }

      setOverrideUserToken(token)
      if (wanted.isNewcomer) return await handleTokenReceived({ token, isSignUp: true })

      // E2E gives false, an untouched field NaN and a cleared one 0. All are falsy, so the pressed
      // market's id is used below, while '578' gives 578. E2E ignores the typed id because its
      // request never carried it.
      const countryId = !wanted.isE2E && Number(wanted.custom.country_id)
      await setSelectedCountryById(countryId || wanted.country.id) // as after a sign-in
      resetToHome()
    } catch (error) {
      showAlert('Error', `Failed to generate test user: ${(error as Error).message}`)
    }
  })

  return { generate, isSigningIn: isLoading, isInterrupted, goOn }
}
