import { useNavigation, useRoute } from '@react-navigation/native'
import { SafeAreaView } from 'react-native-safe-area-context'
import { handleEventTracker } from '~/packages/analytics'
import type { ScreenRoute } from '~/packages/navigation'
import { tw } from '~/packages/theme'
import { LoadingSpinner } from '~/packages/ui-kit/atoms'
import type { AuthWebMessage } from './auth-web-message'
import { startBankId } from './start-bank-id'
import { UnifiedWebView } from './unified-web-view'
import { useHandleTokenReceived } from './use-handle-token-received'

/** Signing in and up happen on a hosted page, which tells the outcome. */
export const AuthenticationScreen = () => {
  const { params } = useRoute<ScreenRoute<'AuthenticationScreen'>>()
  const navigation = useNavigation()
  const { isLoading, handleTokenReceived } = useHandleTokenReceived()

  const receive = ({ type, payload }: AuthWebMessage) => {
    if (type === 'goBack') navigation.goBack()
    if (type === 'token')
      void handleTokenReceived({ token: String(payload.token), isSignUp: payload.isSignUp === true })
    if (type === 'analytics' && typeof payload.eventName === 'string')
      handleEventTracker(payload.eventName, { extraPayload: payload.extraPayload })
    if (type === 'bankIDAutostartToken' && typeof payload.autoStartToken === 'string')
      void startBankId(payload.autoStartToken)
  }

  return (
    <SafeAreaView style={tw`flex-1 bg-main`}>
      {isLoading ? (
        <LoadingSpinner fullScreen withFadeAnimation />
      ) : (
        <UnifiedWebView webViewUrl={params.webViewUrl} onPostMessage={receive} />
      )}
    </SafeAreaView>
  )
}
