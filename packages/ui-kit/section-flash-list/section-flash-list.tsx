import { FlashList, type FlashListProps, type ListRenderItem } from '@shopify/flash-list'
import { memo, useCallback, useMemo, type ComponentType, type ReactElement } from 'react'
import { tw } from '~/packages/theme'
import { Column, COLUMN } from '../column'
import { ListItemDivider, ListSectionHeader } from '../molecules'
import { RefreshControl } from '../scrolling/refresh-control'

interface RowProps<Item> {
  item: Item
  /** The place in `data`. */
  index: number
}

interface Props<Item> {
  /** Titles and items in the order in which they are shown. A text is a title. */
  data: (string | Item)[]
  ListItemComponent: ComponentType<RowProps<Item>>
  ListSectionHeaderComponent?: ComponentType<{ text: string }>
  /** Stands between two items. */
  ListDivider?: ReactElement
  numColumns?: number
  onPullToRefresh?: () => void
  refreshing?: boolean
  onEndReached?: () => void
  /** In lengths of the visible part. */
  endReachedThreshold?: number
  /** How high an item is before it has been measured. */
  estimatedItemSize?: number
  contentContainerStyle?: string
  /** They win over the settings above. */
  flashListProps?: Partial<FlashListProps<string | Item>>
  testID?: string
}

const isTitle = (entry: unknown): entry is string => typeof entry === 'string'

/** A list of any length under titles that stay at its top. */
export const SectionFlashList = <Item,>({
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
  flashListProps,
  testID,
}: Props<Item>) => {
  const titlePositions = useMemo(() => data.flatMap((entry, position) => (isTitle(entry) ? position : [])), [data])

  /** It is drawn again only when its own item changes. */
  const Row = useMemo(() => memo(ListItemComponent), [ListItemComponent])
  const drawEntry: ListRenderItem<string | Item> = useCallback(
    ({ item, index }) =>
      isTitle(item) ? (
        // Also while it is held at the top, where it leaves the list's own column.
        <Column>
          <ListSectionHeaderComponent text={item} />
        </Column>
      ) : (
        <Row item={item} index={index} />
      ),
    [Row, ListSectionHeaderComponent],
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
      contentContainerStyle={tw`${COLUMN} ${contentContainerStyle}`}
      {...flashListProps}
    />
  )
}
