/*
 * Shows an appointment's photos and videos as the pages of a carousel, with the position in the
 * header. `MediaPreview` fetches both lists, merges them by age and works out the page to begin
 * with. Only when neither request is running does it mount `Pages`, which follows the swipes from
 * then on.
 */
import { useNavigation, useRoute } from '@react-navigation/native'
import { useEffect, useLayoutEffect, useMemo, useRef, useState } from 'react'
import { View } from 'react-native'
import { useTranslation } from '~/packages/localisation'
import { createHeaderTitle } from '~/packages/navigation'
import { colors, tw } from '~/packages/theme'
import { LoadingSpinner } from '~/packages/ui-kit/atoms'
import { ZoomableImage } from '~/packages/ui-kit/molecules'
import { Carousel } from './carousel'
import { useFetchPhotosQuery, useFetchVideosQuery } from './media-api'
import { isSameMedium, sortMedia, type MediaItem } from './media-item'
import { VideoPlayer } from './video-player'

const anew = { refetchOnMountOrArgChange: true }

const Pages = ({ pages, firstIndex }: { pages: MediaItem[]; firstIndex: number }) => {
  const { t } = useTranslation()
  const navigation = useNavigation()
  // Reads `firstIndex` on mounting only; afterwards the carousel's changes move it.
  const [currentIndex, setCurrentIndex] = useState(firstIndex)
  const video = useRef<{ pause: () => void }>(null)

  // The index counts from 0 and the title from 1: index 2 of 5 pages gives a 3 before the word and
  // a 5 behind it. Without pages the title stays empty.
  const title = pages.length > 0 ? `${currentIndex + 1} ${t('features.appointments.of')} ${pages.length}` : ''
  useLayoutEffect(() => navigation.setOptions({ headerTitle: createHeaderTitle(title) }), [navigation, title])

  const isAtVideo = pages[currentIndex]?.type === 'video'
  useEffect(() => {
    // Runs when `isAtVideo` changes, so a swipe from a video to a photo stops the playback.
    if (!isAtVideo) video.current?.pause()
  }, [isAtVideo])

  return (
    <Carousel
      items={pages}
      currentIndex={firstIndex}
      onCarouselIndexChanged={setCurrentIndex}
      renderItem={({ type, url }) =>
        type === 'video' ? <VideoPlayer uri={url} videoRef={video} /> : <ZoomableImage uri={url} />
      }
    />
  )
}

/** The photos and videos of an appointment, one on each page. */
export const MediaPreview = () => {
  const { appointmentId, initialPageIndex, initialItem } = useRoute()
    .params as ReactNavigation.RootParamList['MediaPreview']
  const photos = useFetchPhotosQuery({ appointmentId }, anew)
  const videos = useFetchVideosQuery({ appointmentId }, anew)
  // The spread makes a new array, which matters because `sortMedia` sorts in place and the cached
  // lists must stay as they are.
  const pages = useMemo(() => sortMedia([...(photos.data ?? []), ...(videos.data ?? [])]), [photos.data, videos.data])

  if (photos.isFetching || videos.isFetching)
    return (
      <View testID="MediaPreviewLoading" style={tw`flex-1 bg-black`}>
        <LoadingSpinner fullScreen fill={colors.white[1]} />
      </View>
    )
  // The service may keep them in another order.
  const found = initialItem ? pages.findIndex(page => isSameMedium(page, initialItem)) : -1
  // The position is kept within the list: 4 with only 3 pages left gives 2, and without pages it
  // gives 0.
  const firstIndex = found >= 0 ? found : Math.min(initialPageIndex, Math.max(0, pages.length - 1))
  return <Pages pages={pages} firstIndex={firstIndex} />
}
