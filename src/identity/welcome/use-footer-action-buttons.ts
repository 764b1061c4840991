import { useNavigation, useRoute, type NavigationProp, type ParamListBase } from '@react-navigation/native'
import { trackingEvent } from '~/packages/analytics'
import { Config } from '~/packages/constants'
import { useTranslation } from '~/packages/localisation'
import { useInAppBrowser, type ScreenRoute } from '~/packages/navigation'
import { useCountry, useUserLocale } from '~/packages/service-access'
import { featureConfigurations } from '~/packages/theme'
import { signInAddress } from './sign-in-address'

const hasSignUpButton = featureConfigurations.welcomeScreen.actionButtons === 'signin-signup'

/** The two buttons of the welcome screen: signing in, and what the edition offers to newcomers. */
export const useFooterActionButtons = () => {
  const { t } = useTranslation()
  const navigation = useNavigation<NavigationProp<ParamListBase>>()
  const { params } = useRoute<ScreenRoute<'WelcomeScreen'>>()
  const { locale } = useUserLocale()
  const { selectedCountryId: countryId } = useCountry()
  const { openLink } = useInAppBrowser()

  const openSignIn = (isSignUp: boolean) => {
    trackingEvent(isSignUp ? 'sign_up_click' : 'login_click')
    navigation.navigate('AuthenticationScreen', {
      deeplinkRedirect: params?.deeplinkRedirect,
      webViewUrl: signInAddress({ locale, countryId }, isSignUp),
    })
  }

  const signIn = {
    testID: hasSignUpButton ? 'SigninButton' : 'OpenAuthenticationButton',
    text: t('features.identity.authentication_button'),
    onPress: () => openSignIn(false),
  }
  const signUp = {
    testID: hasSignUpButton ? 'SignupButton' : 'JoinUsButton',
    text: t(hasSignUpButton ? 'features.identity.signup_button' : 'features.identity.join_button'),
    onPress: () => openSignIn(true),
  }
  const getInsured = {
    testID: 'OpenPartnerLinkButton',
    text: t('features.identity.partner_button'),
    onPress: () => void openLink(Config.PARTNER_URL),
  }

  return { primaryButton: signIn, secondaryButton: Config.PARTNER_URL && !hasSignUpButton ? getInsured : signUp }
}
