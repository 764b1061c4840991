import { useCallback } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { setupMixpanelProperties } from '~/packages/analytics'
import type { LanguageCode } from '~/packages/constants'
import i18n, { isAvailableLanguage } from '~/packages/localisation'
import { featureConfigurations } from '~/packages/theme'
import { _getSelectedCountry, getPreferredLanguage, setPreferredLanguage } from './country-slice'

const languageOfMarket: Record<string, LanguageCode | undefined> = {
  ca: 'en_CA',
  de: 'de_DE',
  dk: 'da_DK',
  fi: 'fi_FI',
  no: 'nb_NO',
  sv: 'sv_SE',
  uk: 'en_GB',
  en: 'en_US',
}

/** The language to show: the owner's choice, else that of the market. An account may name one that there are no texts for. */
export const useUserLocale = () => {
  const dispatch = useDispatch()
  const storedLanguage = useSelector(getPreferredLanguage)
  const preferredLanguage = storedLanguage && !isAvailableLanguage(storedLanguage) ? undefined : storedLanguage
  const market = useSelector(_getSelectedCountry)?.localization || featureConfigurations.defaultLanguage

  /** Ends when the texts are there. Only then the service is asked in the new language. */
  const setUserPreferredLanguage = useCallback(
    async (code?: LanguageCode) => {
      if (!code || !isAvailableLanguage(code)) return
      dispatch(setPreferredLanguage(code))
      setupMixpanelProperties({ userLocale: code })
      await i18n.changeLanguage(code)
    },
    [dispatch],
  )

  return {
    locale: preferredLanguage || (languageOfMarket[market] ?? 'en_GB'),
    isPreferredLanguageSet: () => preferredLanguage !== undefined,
    setUserPreferredLanguage,
  }
}
