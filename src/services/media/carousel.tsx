import type { ReactElement } from 'react'
import { FlatList, useWindowDimensions, View } from 'react-native'
import { useHeaderHeight } from '~/packages/navigation'
import { tw } from '~/packages/theme'
import type { MediaItem } from './media-item'

interface Props {
  items: MediaItem[]
  /** The page that it opens on. */
  currentIndex: number
  onCarouselIndexChanged: (index: number) => void
  renderItem: (item: MediaItem) => ReactElement
}

/** Pages as wide as the window, to be swiped through. */
export const Carousel = ({ items, currentIndex, onCarouselIndexChanged, renderItem }: Props) => {
  const { width, height } = useWindowDimensions()
  const pageSize = { width, height: height - useHeaderHeight() }
  return (
    <FlatList
      testID="MediaPreviewCarousel"
      horizontal
      pagingEnabled
      showsHorizontalScrollIndicator={false}
      data={items}
      initialScrollIndex={currentIndex}
      getItemLayout={(_, index) => ({ length: width, offset: width * index, index })}
      keyExtractor={({ id, url }) => `${id}${url}`}
      // The page of which more than half is seen. A browser has no "viewable items" before a drag, and no drags.
      onScroll={({ nativeEvent }) => onCarouselIndexChanged(Math.round(nativeEvent.contentOffset.x / width))}
      scrollEventThrottle={32}
      renderItem={({ item }) => <View style={pageSize}>{renderItem(item)}</View>}
      style={tw`flex-1 bg-black`}
    />
  )
}
