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
  const [hasLoaded, setHasLoaded] = useState(false)

  useEffect(() => {
    // A frame keeps it to itself when its page can't be reached, so the page is asked for here too.
    networkFetch(url, { mode: 'no-cors', credentials: 'omit' }).then(
      () => setIsReachable(true),
      () => onError?.(),
    )
    // eslint-disable-next-line react-hooks/exhaustive-deps -- a page is opened once
  }, [url])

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
        onLoad={() => setHasLoaded(true)}
      />
      {!(isReachable && hasLoaded) && <View style={StyleSheet.absoluteFill}>{loading}</View>}
    </View>
  )
}
