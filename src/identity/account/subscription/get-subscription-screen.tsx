/*
 * Shows the page whose address comes with the route, and a retry view in its place when loading
 * fails. The failed page is taken off the screen, so a retry mounts a new web view that starts
 * again from that address.
 */
import { useRoute } from '@react-navigation/native'
import { useState } from 'react'
import { View } from 'react-native'
import type { ScreenRoute } from '~/packages/navigation'
import { WebView } from '~/packages/platform/web-view'
import { tw } from '~/packages/theme'
import { LoadFailed } from '~/packages/ui-kit/molecules'
import { unreachablePage } from '../../unreachable-page'

/** The web page that sells subscriptions. */
export const GetSubscriptionScreen = () => {
  const { url } = useRoute<ScreenRoute<'GetSubscriptionScreen'>>().params
  const [hasFailed, setHasFailed] = useState(false)

  if (hasFailed)
    return <LoadFailed testID="GetSubscriptionRetry" failure={unreachablePage} onRetry={() => setHasFailed(false)} />
  return (
    <View style={tw`flex-1 bg-light`}>
      <WebView testID="GetSubscriptionScreen" url={url} isPrivate onError={() => setHasFailed(true)} />
    </View>
  )
}
