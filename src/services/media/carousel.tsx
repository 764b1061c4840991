import { useCallback, type ReactElement } from 'react'
import { FlatList, useWindowDimensions, View, type ViewToken } from 'react-native'
import { tw } from '~/packages/theme'
import type { MediaItem } from './media-item'

const viewability = { itemVisiblePercentThreshold: 50, waitForInteraction: true }

interface Props {
  items: MediaItem[]
  currentIndex: number
  onCarouselIndexChanged: (index: number) => void
  renderItem: (item: MediaItem) => ReactElement
}

/** Pages as wide as the window, to be swiped through. */
export const Carousel = ({ items, currentIndex, onCarouselIndexChanged, renderItem }: Props) => {
  const { width } = useWindowDimensions()
  const onViewableItemsChanged = useCallback(
    ({ viewableItems: [first] }: { viewableItems: ViewToken<MediaItem>[] }) => {
      if (typeof first?.index === 'number') onCarouselIndexChanged(first.index)
    },
    [onCarouselIndexChanged],
  )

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
      viewabilityConfig={viewability}
      onViewableItemsChanged={onViewableItemsChanged}
      renderItem={({ item }) => <View style={[tw`flex-1`, { width }]}>{renderItem(item)}</View>}
      style={tw`flex-1 bg-black`}
    />
  )
}
