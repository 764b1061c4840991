import { useImperativeHandle, useRef } from 'react'
import { View } from 'react-native'
import type { VideoProps } from './types'

/** A video that waits for the owner to start it. */
export const Video = ({
  uri,
  withControls = false,
  fit = 'contain',
  onError,
  ref,
  accessibilityLabel,
  ...props
}: VideoProps) => {
  const video = useRef<HTMLVideoElement>(null)
  useImperativeHandle(ref, () => ({ pause: () => video.current?.pause() }), [])

  return (
    <View {...props}>
      <video
        ref={video}
        src={uri}
        controls={withControls}
        preload="metadata"
        playsInline
        aria-label={accessibilityLabel}
        onError={({ currentTarget: { error } }) => onError?.(error?.message || `Media error ${error?.code}`)}
        style={{ width: '100%', height: '100%', objectFit: fit }}
      />
    </View>
  )
}
