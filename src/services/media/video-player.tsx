import { useHeaderHeight } from '@react-navigation/elements'
import type { Ref } from 'react'
import { useWindowDimensions } from 'react-native'
import { Video } from '~/packages/ui-kit/atoms'
import { reportFaultyVideo } from './report-faulty-video'

interface Props {
  uri: string
  videoRef: Ref<{ pause: () => void }>
}

export const VideoPlayer = ({ uri, videoRef }: Props) => {
  const { width, height } = useWindowDimensions()
  const headerHeight = useHeaderHeight()
  return (
    <Video
      ref={videoRef}
      uri={uri}
      withControls
      onError={message => reportFaultyVideo(message, uri)}
      style={{ width, height: height - headerHeight }}
    />
  )
}
