import { useMemo, useRef, useState } from 'react'
import { Image, useWindowDimensions } from 'react-native'
import { GestureHandlerRootView } from 'react-native-gesture-handler'
import { ResumableZoom, type ResumableZoomRefType } from 'react-native-zoom-toolkit'
import { tw } from '~/packages/theme'
import type { ZoomablePictureProps } from './types'

/** Two fingers or a double tap enlarge the picture; enlarged, it can be moved. */
export const ZoomablePicture = ({ uri, accessibilityLabel, onLoad, onError }: ZoomablePictureProps) => {
  const { width, height } = useWindowDimensions()
  const source = useMemo(() => ({ uri }), [uri])
  const zoom = useRef<ResumableZoomRefType>(null)
  const [isEnlarged, setIsEnlarged] = useState(false)

  return (
    <GestureHandlerRootView style={tw`flex-1`}>
      <ResumableZoom
        ref={zoom}
        // At its own size a swipe belongs to the row of pictures around this one.
        panEnabled={isEnlarged}
        onGestureEnd={() => setIsEnlarged((zoom.current?.getState().scale ?? 1) > 1)}
      >
        <Image
          source={source}
          resizeMode="center"
          accessible
          accessibilityLabel={accessibilityLabel}
          onLoad={onLoad}
          onError={onError}
          style={{ width, height }}
        />
      </ResumableZoom>
    </GestureHandlerRootView>
  )
}
