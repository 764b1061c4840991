import type { ComponentType, ReactElement } from 'react'

export interface SectionFlashListProps<Item> {
  /** Titles and items in the order in which they are shown. A text is a title. */
  data: (string | Item)[]
  /** `index` is the place in `data`. */
  ListItemComponent: ComponentType<{ item: Item; index: number }>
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
  testID?: string
}
