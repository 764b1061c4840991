import { useNavigation } from '@react-navigation/native'
import { useTranslation } from '~/packages/localisation'
import { openLink } from '~/packages/navigation'
import { useUser, useUserLocale } from '~/packages/service-access'
import { featureConfigurations } from '~/packages/theme'
import { ListItemAction } from '~/packages/ui-kit/molecules'
import { AccountSection } from './account-parts'
import { getDefaultLinks } from './default-links'

const { customerSupport, faq, privacyPolicy, tos, cookiesPolicy, accessibilityStatement } =
  featureConfigurations.accountScreen

/** Where owners find help, and what they may read about their rights. */
export const HelpAndLegalSections = () => {
  const { t } = useTranslation({ keyPrefix: 'features.identity' })
  const navigation = useNavigation()
  const { countryId } = useUser().user
  const { locale } = useUserLocale()
  const links = getDefaultLinks({ countryId, selectedLanguage: locale })

  const openPage = (title: string, url: string) => navigation.navigate('LegalInfoWebview', { title, url })

  const openSupport = () => {
    if (customerSupport.type === 'redirect') return openPage(t('customer_support'), links.support)
    const subject = encodeURIComponent(t('customer_support_mail_subject'))
    void openLink(`mailto:${t('customer_support_email')}?subject=${subject}`)
  }

  return (
    <>
      <AccountSection title={t('help_and_support')}>
        <ListItemAction testID="CustomerSupportButton" primaryLabel={t('customer_support')} onPress={openSupport} />
        {faq.enabled && (
          <ListItemAction
            testID="FAQButton"
            primaryLabel={t('faq')}
            onPress={() => faq.url && openPage('FAQs', faq.url)}
          />
        )}
      </AccountSection>
      <AccountSection title={t('legal_information')}>
        <ListItemAction
          testID="PrivacyPolicyButton"
          primaryLabel={t('privacy_policy')}
          onPress={() =>
            navigation.navigate(privacyPolicy.screen, { title: t('privacy_policy'), url: links.privacyPolicy })
          }
        />
        <ListItemAction
          testID="TermsOfServiceButton"
          primaryLabel={t('tos')}
          onPress={() => navigation.navigate(tos.screen, { title: t('tos'), url: links.tos })}
        />
        {cookiesPolicy.enabled && (
          <ListItemAction
            testID="CookiesPolicyButton"
            primaryLabel={t('cookies')}
            onPress={() => openPage(t('cookies'), links.cookies)}
          />
        )}
        {accessibilityStatement.enabledMarkets.includes(countryId ?? 0) && (
          <ListItemAction
            testID="AccessibilityStatementButton"
            primaryLabel={t('accessibility_statement')}
            onPress={() => openPage(t('accessibility_statement'), links.accessibilityStatement)}
          />
        )}
      </AccountSection>
    </>
  )
}
