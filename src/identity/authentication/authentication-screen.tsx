/*
 * Shows one of three views, depending on the state of useHandleTokenReceived: a spinner while a
 * token is being handled, the hosted page, or a retry once the way in was interrupted. The page
 * speaks through receive, which acts on four message types and drops the others.
 */
import { useNavigation, useRoute } from '@react-navigation/native'
import { SafeAreaView } from 'react-native-safe-area-context'
import { handleEventTracker } from '~/packages/analytics'
import type { ScreenRoute } from '~/packages/navigation'
import { tw } from '~/packages/theme'
import { LoadingSpinner } from '~/packages/ui-kit/atoms'
import { LoadFailed } from '~/packages/ui-kit/molecules'
import type { AuthWebMessage } from './auth-web-message'
import { BackArrow } from './back-arrow'
import { startBankId } from './start-bank-id'
import { UnifiedWebView } from './unified-web-view'
import { useHandleTokenReceived } from './use-handle-token-received'

/** Signing in and up happen on a hosted page, which tells the outcome. */
export const AuthenticationScreen = () => {
  const { params } = useRoute<ScreenRoute<'AuthenticationScreen'>>()
  const navigation = useNavigation()
  const { isLoading, isInterrupted, failure, handleTokenReceived, goOn } = useHandleTokenReceived()

  const receive = ({ type, payload }: AuthWebMessage) => {
    if (type === 'goBack') navigation.goBack()
    // A missing token turns into the text "undefined", which can't be decoded and so ends in the
    // error dialog. Only a real true counts as a sign-up; the text "true" is a sign-in.
    if (type === 'token')
      void handleTokenReceived({ token: String(payload.token), isSignUp: payload.isSignUp === true })
    if (type === 'analytics' && typeof payload.eventName === 'string')
      handleEventTracker(payload.eventName, { extraPayload: payload.extraPayload })
    if (type === 'bankIDAutostartToken' && typeof payload.autoStartToken === 'string')
      void startBankId(payload.autoStartToken)
  }

  const content = () => {
    // The spinner takes the place of the page, which is thereby unmounted: after a refused token
    // it loads anew.
    if (isLoading) return <LoadingSpinner fullScreen withFadeAnimation />
    if (!isInterrupted) return <UnifiedWebView webViewUrl={params.webViewUrl} onPostMessage={receive} />
    return (
      <>
        <LoadFailed testID="SignInRetry" failure={failure} onRetry={goOn} />
        <BackArrow />
      </>
    )
  }

  return <SafeAreaView style={tw`flex-1 bg-main`}>{content()}</SafeAreaView>
}
