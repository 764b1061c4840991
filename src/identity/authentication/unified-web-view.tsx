/*
 * Wraps the web view for the hosted sign-in page with a market check, a retry view and, on certain
 * addresses, a native back arrow. Texts from the page pass through readAuthWebMessage, and only
 * those that are messages reach onPostMessage. Address changes decide on the arrow first and are
 * then passed on to the caller.
 */
import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import { View } from 'react-native'
import { StackActions } from '~/packages/navigation'
import { WebView } from '~/packages/platform/web-view'
import { useCountry } from '~/packages/service-access'
import { featureConfigurations, tw } from '~/packages/theme'
import { LoadingSpinner } from '~/packages/ui-kit/atoms'
import { LoadFailed } from '~/packages/ui-kit/molecules'
import { unreachablePage } from '../unreachable-page'
import { readAuthWebMessage, type AuthWebMessage } from './auth-web-message'
import { BackArrow } from './back-arrow'

const { enabled: mayShowBackArrow, urlContains } = featureConfigurations.authenticationScreen.showNativeBackButton

/** Some pages of the identity provider have no way back of their own. */
const needsBackArrow = (url: string) => mayShowBackArrow && !!urlContains && url.includes(urlContains)

/** The page needs to know the market: where owners choose it, it is asked for first. */
const useMarketGuard = () => {
  const navigation = useNavigation()
  const { params } = useRoute<RouteProp<{ Host: { deeplinkRedirect?: string | null } | undefined }>>()
  const { selectedCountry } = useCountry()
  const deeplinkRedirect = params?.deeplinkRedirect
  // True only where a choice of market is offered and the chosen country has no localization yet.
  const lacksMarket = featureConfigurations.countrySelectEnabled && !selectedCountry?.localization

  useEffect(() => {
    if (!lacksMarket) return
    // The push waits for a timer, so that the cleanup can still cancel it when the screen goes or
    // the market becomes known. CountryList lies on top of this screen and is given the link,
    // which would otherwise be lost on the way.
    const timer = setTimeout(() => navigation.dispatch(StackActions.push('CountryList', { deeplinkRedirect })), 1)
    return () => clearTimeout(timer)
  }, [lacksMarket, navigation, deeplinkRedirect])
}

interface Props {
  webViewUrl: string
  onPostMessage: (message: AuthWebMessage) => void
  onUrlChange?: (url: string) => void
}

/** The hosted sign-in page. It starts afresh each time and leaves nothing on the device. */
export const UnifiedWebView = ({ webViewUrl, onPostMessage, onUrlChange }: Props) => {
  const [hasBackArrow, setHasBackArrow] = useState(false)
  // While true, the WebView is unmounted, so a retry need only set it back: a new one then loads
  // webViewUrl from the start. The arrow shows meanwhile whatever the last address was.
  const [hasFailed, setHasFailed] = useState(false)
  useMarketGuard()

  const receive = (text: string) => {
    const message = readAuthWebMessage(text)
    if (message) onPostMessage(message)
  }

  const follow = (url: string) => {
    // Judged anew at each address, so the arrow also disappears on leaving such a page.
    setHasBackArrow(needsBackArrow(url))
    onUrlChange?.(url)
  }

  return (
    <View style={tw`flex-1`}>
      {hasFailed ? (
        <LoadFailed testID="AuthenticationScreenRetry" failure={unreachablePage} onRetry={() => setHasFailed(false)} />
      ) : (
        <WebView
          testID="webview"
          url={webViewUrl}
          isPrivate
          onMessage={receive}
          onUrlChange={follow}
          onError={() => setHasFailed(true)}
          loading={<LoadingSpinner fullScreen withFadeAnimation />}
        />
      )}
      {(hasBackArrow || hasFailed) && <BackArrow />}
    </View>
  )
}
