import { FlashList, type ListRenderItem } from '@shopify/flash-list'
import { memo, useCallback, useMemo, type ComponentType } from 'react'
import { tw } from '~/packages/theme'
import { ListItemDivider, ListSectionHeader } from '../molecules'
import { RefreshControl } from '../scrolling/refresh-control'
import type { SectionFlashListProps } from './types'

const isTitle = (entry: unknown): entry is string => typeof entry === 'string'

interface RowProps {
  Component: ComponentType<{ item: unknown; index: number }>
  item: unknown
  index: number
}

/** It is drawn again only when its own item changes. */
const Row = memo(function Row({ Component, item, index }: RowProps) {
  return <Component item={item} index={index} />
})

export const RecyclingList = ({
  data,
  ListItemComponent,
  ListSectionHeaderComponent = ListSectionHeader,
  ListDivider = <ListItemDivider marginLeftOverride={58} />,
  numColumns = 1,
  onPullToRefresh,
  refreshing = false,
  onEndReached,
  endReachedThreshold,
  estimatedItemSize,
  contentContainerStyle = '',
  testID,
}: SectionFlashListProps<unknown>) => {
  const titlePositions = useMemo(() => data.flatMap((entry, position) => (isTitle(entry) ? position : [])), [data])

  const drawEntry: ListRenderItem<unknown> = useCallback(
    ({ item, index }) =>
      isTitle(item) ? (
        <ListSectionHeaderComponent text={item} />
      ) : (
        <Row Component={ListItemComponent} item={item} index={index} />
      ),
    [ListItemComponent, ListSectionHeaderComponent],
  )
  const Separator = useCallback(
    ({ leadingItem, trailingItem }: { leadingItem: unknown; trailingItem: unknown }) =>
      isTitle(leadingItem) || isTitle(trailingItem) ? null : ListDivider,
    [ListDivider],
  )

  return (
    <FlashList
      testID={testID}
      data={data}
      renderItem={drawEntry}
      getItemType={entry => (isTitle(entry) ? 'sectionHeader' : 'row')}
      stickyHeaderIndices={titlePositions}
      ItemSeparatorComponent={Separator}
      numColumns={numColumns}
      refreshControl={onPullToRefresh && <RefreshControl refreshing={refreshing} onRefresh={onPullToRefresh} />}
      onEndReached={onEndReached}
      onEndReachedThreshold={endReachedThreshold}
      // The list measures its rows; the estimate says how far ahead of the finger it draws them.
      drawDistance={estimatedItemSize}
      contentContainerStyle={tw`${contentContainerStyle}`}
    />
  )
}
