import { useEffect, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { answeredAddress } from '../answered-address'
import { networkFetch } from '../network-fetch'
import { readFrameMessage } from './frame-message'
import type { WebViewProps } from './types'

/** Lets a web page fill its parent. */
export const WebView = ({
  url: asked,
  otherOrigin = asked,
  onMessage,
  onUrlChange,
  onError,
  loading,
  testID,
}: WebViewProps) => {
  const url = answeredAddress(asked)
  const frame = useRef<HTMLIFrameElement>(null)
  const [isReachable, setIsReachable] = useState(false)
  const [loadedPages, setLoadedPages] = useState(0)
  const laterPages = Math.max(0, loadedPages - 1)

  useEffect(() => {
    // A frame keeps it to itself when a page can't be reached, be it the first or one that this leads to, such as the
    // answer to a form. So the first is asked for here too.
    networkFetch(url, { mode: 'no-cors', credentials: 'omit' }).then(
      () => setIsReachable(true),
      () => onError?.(),
    )
    // eslint-disable-next-line react-hooks/exhaustive-deps -- once for each page
  }, [url, laterPages])

  useEffect(() => {
    const receive = (event: MessageEvent<unknown>) => {
      if (event.source !== frame.current?.contentWindow) return
      const { text, address } = readFrameMessage(event, [url, otherOrigin])
      if (text !== undefined) onMessage?.(text)
      if (address !== undefined) onUrlChange?.(address)
    }
    addEventListener('message', receive)
    return () => removeEventListener('message', receive)
  }, [url, otherOrigin, onMessage, onUrlChange])

  return (
    <View style={{ flex: 1 }}>
      <iframe
        ref={frame}
        src={url}
        title="Web page"
        data-testid={testID}
        allow="camera; microphone; payment"
        style={{ flex: 1, border: 0 }}
        onLoad={() => setLoadedPages(count => count + 1)}
      />
      {!(isReachable && loadedPages > 0) && <View style={StyleSheet.absoluteFill}>{loading}</View>}
    </View>
  )
}
