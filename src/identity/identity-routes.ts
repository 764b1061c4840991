import type { LanguageCode } from '~/packages/constants'
import { t } from '~/packages/localisation'
import { createHeader, lazyScreen, type RouteEntry, type SheetPage } from '~/packages/navigation'
import { colors } from '~/packages/theme'
import { MembershipDialogs, MembershipRoutes } from './account/memberships/membership-routes'
import type { EmailVerificationParams } from './email-verification/email-verification-success-screen'
import { CountryList } from './markets/country-list'
import { CountryRegionsList } from './markets/country-regions-list'
import { PreferredLanguageList } from './markets/preferred-language-list'
import type { AccountCompletionParams } from './onboarding/use-account-completion'
import type { SuccessTarget } from './phone-verification/use-update-phone-number'
import { WelcomeScreen } from './welcome/welcome-screen'

/** The link that the owner wants to follow after signing in. */
type WithLink = { deeplinkRedirect?: string | null } | undefined
type MembershipFlow = 'simple' | 'sign-up'

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      WelcomeScreen: WithLink
      PreferredLanguageScreen: WithLink
      PreferredLanguageScreenNoAnimation: WithLink
      AuthenticationScreen: WithLink & { webViewUrl: string }
      EditAccountScreen: undefined
      EditEmailScreen: undefined
      CountryList: WithLink
      CountryRegionsList: WithLink
      PreferredLanguageList: WithLink
      UpdatePhoneNumberScreen: undefined
      AddressCaptureScreen: { editMode?: boolean } | undefined
      AddPhoneNumberScreen: undefined
      PinVerificationScreen: { phoneNumber: string; onSuccessNavigation: SuccessTarget }
      AccountCompletionScreen: AccountCompletionParams | undefined
      AccountCompletedScreen: undefined
      LegalInfoWebview: { title: string; url: string; disableLoadingIndicator?: boolean }
      LegalInfoHtml: { title: string; url: string }
      SubscriptionScreen: undefined
      GetSubscriptionScreen: { url: string }
      EmailVerificationSuccessScreen: EmailVerificationParams
      MembershipsManagementScreen: undefined
      MembershipScreen: { membershipId: number }
      AddMembershipOrganisationScreen: { flow?: MembershipFlow; canNavigateToAccountCompleted?: boolean } | undefined
      AddMembershipCodeScreen: {
        partnerId: number
        codeType: string
        flow: MembershipFlow
        canNavigateToAccountCompleted?: boolean
      }
      DeleteMembershipDialog: { membershipId: number }
      AddMembershipSelectedOrganizationScreen: { partnerId: number; flow: MembershipFlow }
      AddedMembershipDetailsScreen: { membershipId: number }
      AddMembershipPromptScreen: { canNavigateToAccountCompleted: boolean }
      EnableBiometricsScreen: undefined
      MembershipPreselectedPartnerCheck: { partnerId: number }
    }
    interface SheetParamList {
      LanguageSelectorBottomSheet: { languages: LanguageCode[]; selectedLanguage: LanguageCode }
    }
  }
}

export const AuthenticationScreen = lazyScreen(
  async () => (await import('./authentication/authentication-screen')).AuthenticationScreen,
)
export const EnableBiometricsScreen = lazyScreen(
  async () => (await import('./biometrics/enable-biometrics-screen')).EnableBiometricsScreen,
)
const formScreens = () => import('./onboarding/form-screens')
const UpdatePhoneNumberScreen = lazyScreen(async () => (await formScreens()).UpdatePhoneNumberScreen)
const AddressCaptureScreen = lazyScreen(async () => (await formScreens()).AddressCaptureScreen)
const AddPhoneNumberScreen = lazyScreen(async () => (await formScreens()).AddPhoneNumberScreen)
const PinVerificationScreen = lazyScreen(async () => (await formScreens()).PinVerificationScreen)
const AccountCompletionScreen = lazyScreen(async () => (await formScreens()).AccountCompletionScreen)
const AccountCompletedScreen = lazyScreen(
  async () => (await import('./onboarding/account-completed-screen')).AccountCompletedScreen,
)

export const AccountScreen = lazyScreen(async () => (await import('./account/account-screen')).AccountScreen)
const EditAccountScreen = lazyScreen(
  async () => (await import('./account/edit-account/edit-account-screen')).EditAccountScreen,
)
const EditEmailScreen = lazyScreen(async () => (await import('./email-verification/edit-email-screen')).EditEmailScreen)
const EmailVerificationSuccessScreen = lazyScreen(
  async () => (await import('./email-verification/email-verification-success-screen')).EmailVerificationSuccessScreen,
)
const LanguageSelectorBottomSheet = lazyScreen(
  async () => (await import('./account/edit-account/language-selector-bottom-sheet')).LanguageSelectorBottomSheet,
)
const SubscriptionScreen = lazyScreen(
  async () => (await import('./account/subscription/subscription-screen')).SubscriptionScreen,
)
const GetSubscriptionScreen = lazyScreen(
  async () => (await import('./account/subscription/get-subscription-screen')).GetSubscriptionScreen,
)
const LegalInfoHtmlScreen = lazyScreen(
  async () => (await import('./account/legal-info-html-screen')).LegalInfoHtmlScreen,
)
const LegalInfoWebviewScreen = lazyScreen(
  async () => (await import('./account/legal-info-webview-screen')).LegalInfoWebviewScreen,
)

const preferredLanguages = () => createHeader({ title: t('features.identity.language.preferred_languages') })

const titledByParams: RouteEntry['options'] = ({ route }) =>
  createHeader({ title: (route.params as { title: string }).title, showBackButton: true })

const withoutSwipeBack = { headerShown: false, gestureEnabled: false }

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
  { name: 'UpdatePhoneNumberScreen', component: UpdatePhoneNumberScreen, options: { headerShown: false } },
  { name: 'AddressCaptureScreen', component: AddressCaptureScreen, options: { headerShown: false } },
  { name: 'AddPhoneNumberScreen', component: AddPhoneNumberScreen, options: { headerShown: false } },
  {
    name: 'PinVerificationScreen',
    component: PinVerificationScreen,
    options: createHeader({ showBackButton: true, headerBackground: colors.main }),
  },
  { name: 'AccountCompletionScreen', component: AccountCompletionScreen, options: withoutSwipeBack },
  { name: 'AccountCompletedScreen', component: AccountCompletedScreen, options: withoutSwipeBack },
  { name: 'EnableBiometricsScreen', component: EnableBiometricsScreen, options: { headerShown: false } },
  {
    name: 'EditAccountScreen',
    component: EditAccountScreen,
    options: () => createHeader({ title: t('features.identity.account_details'), showBackButton: true }),
  },
  {
    name: 'EditEmailScreen',
    component: EditEmailScreen,
    options: createHeader({ showBackButton: true, headerBackground: colors.main }),
  },
  { name: 'LegalInfoWebview', component: LegalInfoWebviewScreen, options: titledByParams },
  { name: 'LegalInfoHtml', component: LegalInfoHtmlScreen, options: titledByParams },
  {
    name: 'SubscriptionScreen',
    component: SubscriptionScreen,
    options: () => createHeader({ title: t('features.identity.subscription.subscription'), showBackButton: true }),
  },
  {
    name: 'GetSubscriptionScreen',
    component: GetSubscriptionScreen,
    options: () =>
      createHeader({ title: t('features.identity.subscription.get_subscription_button'), showBackButton: true }),
  },
  ...MembershipRoutes,
]

/** The pages that this feature shows in a bottom sheet. */
export const IdentitySheetPages: SheetPage[] = [
  { name: 'LanguageSelectorBottomSheet', component: LanguageSelectorBottomSheet },
]

/** The dialogs of this feature that open above any screen. */
export const IdentityDialogs: RouteEntry[] = [
  { name: 'EmailVerificationSuccessScreen', component: EmailVerificationSuccessScreen },
  ...MembershipDialogs,
]
