import { useNavigation } from '@react-navigation/native'
import type { LanguageCode } from '~/packages/constants'
import { useTranslation } from '~/packages/localisation'
import { useBottomSheet, useGlobalDialog } from '~/packages/navigation'
import { useCountry, useLazyFetchSupportedLanguagesQuery, useUserLocale } from '~/packages/service-access'
import { ChoiceRow } from './choice-row'

interface Props {
  /** Those of the market. While there are none, a press asks for them again. */
  languages: LanguageCode[]
}

export const LanguageSelector = ({ languages }: Props) => {
  const { t } = useTranslation({ keyPrefix: 'features.identity.language' })
  const navigation = useNavigation()
  const { locale } = useUserLocale()
  const { selectedCountry } = useCountry()
  const { openBottomSheet } = useBottomSheet()
  const { showRequestFailure } = useGlobalDialog()
  const [fetchLanguages, { isFetching }] = useLazyFetchSupportedLanguagesQuery()

  const open = (choice: LanguageCode[]) =>
    openBottomSheet('LanguageSelectorBottomSheet', {
      snapPoints: ['30%', '70%'],
      languages: choice,
      selectedLanguage: locale,
    })

  const fetchAndOpen = async () => {
    const { data, error } = await fetchLanguages({ countryId: selectedCountry?.id ?? 0 })
    if (!navigation.isFocused()) return
    if (data) open(data)
    else showRequestFailure(error)
  }

  return (
    <ChoiceRow
      testID="LanguageSelector"
      infoMode
      primaryLabel={t('language')}
      value={t(locale)}
      disabled={isFetching}
      onPress={() => (languages.length > 0 ? open(languages) : void fetchAndOpen())}
    />
  )
}
