import { PixelRatio, Platform, StyleSheet, View } from 'react-native'
import { WebView as NativeWebView } from 'react-native-webview'
import { openApplication, openOutside } from '../links'
import { isWebAddress } from '../web-address'
import { afterDocument, BEFORE_DOCUMENT } from './document-scripts'
import { hasOriginOf } from './has-origin-of'
import type { WebViewProps } from './types'

/** A page may lead to other pages. Whatever else it wants to open goes the way of every link. */
const loadOrOpen =
  (open: (link: string) => Promise<boolean>) =>
  ({ url, isTopFrame }: { url: string; isTopFrame?: boolean }) => {
    if (isWebAddress(url) || url === 'about:blank' || isTopFrame === false) return true
    void open(url)
    return false
  }

/** Scripts run on an iPhone only while somebody listens to the page. */
const documentProps = () => ({
  injectedJavaScriptBeforeContentLoaded: BEFORE_DOCUMENT,
  injectedJavaScript: afterDocument(PixelRatio.getFontScale()),
  onMessage: () => {},
})

/** Lets a web page fill its parent. */
export const WebView = ({
  url,
  headers,
  isPrivate = false,
  isDocument = false,
  otherOrigin = url,
  opensApplications = false,
  onMessage,
  onUrlChange,
  onError,
  loading,
  testID,
}: WebViewProps) => (
  <NativeWebView
    testID={testID}
    source={{ uri: url, headers }}
    incognito={isPrivate}
    cacheEnabled={!isPrivate}
    cacheMode={isPrivate ? 'LOAD_NO_CACHE' : 'LOAD_DEFAULT'}
    thirdPartyCookiesEnabled={!isPrivate}
    domStorageEnabled
    scalesPageToFit
    onMessage={
      onMessage &&
      (({ nativeEvent }) => hasOriginOf(nativeEvent.url, [url, otherOrigin]) && onMessage(nativeEvent.data))
    }
    onNavigationStateChange={onUrlChange && (event => onUrlChange(event.url))}
    originWhitelist={['*']}
    onShouldStartLoadWithRequest={loadOrOpen(opensApplications ? openApplication : openOutside)}
    onError={onError}
    renderError={() => <View style={StyleSheet.absoluteFill} />}
    startInLoadingState={loading !== undefined}
    renderLoading={() => <View style={StyleSheet.absoluteFill}>{loading}</View>}
    {...(isDocument && Platform.OS === 'ios' && documentProps())}
  />
)
