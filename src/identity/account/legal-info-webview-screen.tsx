import { useRoute } from '@react-navigation/native'
import { useState } from 'react'
import { View } from 'react-native'
import type { ScreenRoute } from '~/packages/navigation'
import { WebView } from '~/packages/platform/web-view'
import { tw } from '~/packages/theme'
import { LoadingSpinner } from '~/packages/ui-kit/atoms'
import { LoadFailed } from '~/packages/ui-kit/molecules'
import { unreachablePage } from '../unreachable-page'

/** A page of the public web site, such as the terms or the support pages. */
export const LegalInfoWebviewScreen = () => {
  const { url, disableLoadingIndicator } = useRoute<ScreenRoute<'LegalInfoWebview'>>().params
  const [hasFailed, setHasFailed] = useState(!url)

  if (hasFailed)
    return (
      <LoadFailed testID="LegalInfoWebviewRetry" failure={url && unreachablePage} onRetry={() => setHasFailed(!url)} />
    )
  return (
    <View style={tw`flex-1 bg-light`}>
      <WebView
        testID="LegalInfoWebview"
        url={url}
        isDocument
        onError={() => setHasFailed(true)}
        loading={disableLoadingIndicator ? undefined : <LoadingSpinner fullScreen withFadeAnimation />}
      />
    </View>
  )
}
