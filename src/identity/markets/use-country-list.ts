import { useNavigation, useRoute } from '@react-navigation/native'
import { setupMixpanelProperties } from '~/packages/analytics'
import type { Country } from '~/packages/constants'
import { useBackKey, type ScreenRoute } from '~/packages/navigation'
import { useCountry, useLazyFetchSupportedLanguagesQuery, useUserLocale } from '~/packages/service-access'
import { languageChoice } from './language-choice'
import { useReturnToWelcome } from './use-return-to-welcome'

/** Without a market there is nothing to go back to. */
const stay = () => {}

/** A market is selected at the press; its languages and states may have to be chosen next. */
export const useCountryList = () => {
  const navigation = useNavigation()
  const returnToWelcome = useReturnToWelcome()
  const { params } = useRoute<ScreenRoute<'CountryList'>>()
  const deeplinkRedirect = params?.deeplinkRedirect ?? null
  const { countryList, setSelectedCountryById } = useCountry()
  const { setUserPreferredLanguage } = useUserLocale()
  const [fetchLanguages, { isFetching }] = useLazyFetchSupportedLanguagesQuery()

  useBackKey(stay)

  const chooseCountry = async ({ id, localization }: Country) => {
    await setSelectedCountryById(id)
    languageChoice.forget() // it was another market's
    setupMixpanelProperties({ userCountryId: id })
    const { data: languages } = await fetchLanguages({ countryId: id })
    if (!languages) return

    if (languages.length > 1) return navigation.navigate('PreferredLanguageList', { deeplinkRedirect })
    void setUserPreferredLanguage(languages[0])
    if (localization === 'en') navigation.navigate('CountryRegionsList', { deeplinkRedirect })
    else returnToWelcome(deeplinkRedirect)
  }

  return { countryList, isLoading: isFetching, chooseCountry }
}
