import { useEffect, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { readFrameMessage } from './frame-message'
import type { WebViewProps } from './types'

/** Lets a web page fill its parent. */
export const WebView = ({ url, onMessage, onUrlChange, loading, testID }: WebViewProps) => {
  const frame = useRef<HTMLIFrameElement>(null)
  const [hasLoaded, setHasLoaded] = useState(false)

  useEffect(() => {
    const receive = (event: MessageEvent<unknown>) => {
      if (event.source !== frame.current?.contentWindow) return
      const { text, address } = readFrameMessage(event, url)
      if (text !== undefined) onMessage?.(text)
      if (address !== undefined) onUrlChange?.(address)
    }
    addEventListener('message', receive)
    return () => removeEventListener('message', receive)
  }, [url, onMessage, onUrlChange])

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
      {!hasLoaded && <View style={StyleSheet.absoluteFill}>{loading}</View>}
    </View>
  )
}
