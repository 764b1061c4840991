/*
 * Plays one video with controls, lets the caller pause it through a ref, and reports playback
 * errors together with the video's address.
 */
import type { Ref } from 'react'
import { tw } from '~/packages/theme'
import { Video } from '~/packages/ui-kit/atoms'
import { reportFaultyVideo } from './report-faulty-video'

interface Props {
  uri: string
  videoRef: Ref<{ pause: () => void }>
}

export const VideoPlayer = ({ uri, videoRef }: Props) => (
  <Video
    ref={videoRef}
    uri={uri}
    withControls
    onError={message => reportFaultyVideo(message, uri)}
    style={tw`flex-1`}
  />
)
