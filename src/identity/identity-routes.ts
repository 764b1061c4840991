import { t } from '~/packages/localisation'
import { createHeader, lazyScreen, type RouteEntry } from '~/packages/navigation'
import { CountryList } from './markets/country-list'
import { CountryRegionsList } from './markets/country-regions-list'
import { PreferredLanguageList } from './markets/preferred-language-list'
import { WelcomeScreen } from './welcome/welcome-screen'

export const AuthenticationScreen = lazyScreen(
  async () => (await import('./authentication/authentication-screen')).AuthenticationScreen,
)
export const EnableBiometricsScreen = lazyScreen(
  async () => (await import('./biometrics/enable-biometrics-screen')).EnableBiometricsScreen,
)

const preferredLanguages = () => createHeader({ title: t('features.identity.language.preferred_languages') })

/** The first screens open offline, so they are here from the start; the others come when they are opened. */
export const IdentityRoutes: RouteEntry[] = [
  { name: 'WelcomeScreen', component: WelcomeScreen, options: { headerShown: false } },
  { name: 'PreferredLanguageScreen', component: PreferredLanguageList, options: preferredLanguages },
  {
    name: 'PreferredLanguageScreenNoAnimation',
    component: PreferredLanguageList,
    options: () => ({ ...preferredLanguages(), animation: 'none' }),
  },
  { name: 'AuthenticationScreen', component: AuthenticationScreen, options: { headerShown: false } },
  {
    name: 'CountryList',
    component: CountryList,
    options: () => createHeader({ title: t('features.identity.select_country') }),
  },
  {
    name: 'CountryRegionsList',
    component: CountryRegionsList,
    options: () => createHeader({ title: t('features.identity.select_state'), showBackButton: true }),
  },
  {
    name: 'PreferredLanguageList',
    component: PreferredLanguageList,
    options: () => createHeader({ title: t('features.identity.language.preferred_languages'), showBackButton: true }),
  },
  { name: 'EnableBiometricsScreen', component: EnableBiometricsScreen, options: { headerShown: false } },
]
