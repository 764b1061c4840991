import { useEventListener } from 'expo'
import { useVideoPlayer, VideoView } from 'expo-video'
import { useImperativeHandle } from 'react'
import type { VideoProps } from './types'

/** A video that waits for the owner to start it. */
export const Video = ({ uri, withControls = false, fit = 'contain', onError, ref, ...props }: VideoProps) => {
  const player = useVideoPlayer(uri)
  useEventListener(player, 'statusChange', ({ error }) => error && onError?.(error.message))
  useImperativeHandle(ref, () => ({ pause: () => player.pause() }), [player])

  return <VideoView {...props} player={player} nativeControls={withControls} contentFit={fit} />
}
