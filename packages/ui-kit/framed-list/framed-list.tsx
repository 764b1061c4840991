import { useState, type ReactElement } from 'react'
import { FlatList, View, type FlatListProps } from 'react-native'
import { Sentry } from '~/packages/monitoring'
import { tw } from '~/packages/theme'
import { ListItemDivider } from '../molecules'
import { RefreshControl } from '../scrolling/refresh-control'

interface Props<Item> {
  data: Item[]
  renderItem: (row: { item: Item; index: number }) => ReactElement | null
  withBackground?: boolean
  withBorder?: boolean
  withShadow?: boolean
  withDivider?: boolean
  scrollEnabled?: boolean
  /** A pull at the top of the list calls it. */
  onRefresh?: () => Promise<unknown>
  ListHeaderComponent?: ReactElement
  ListFooterComponent?: ReactElement
  /** They win over the settings above. */
  flatListProps?: Partial<FlatListProps<Item>>
  containerStyle?: string
  testID?: string
}

/** A framed list that draws only the rows near to what is seen. */
export const FramedList = <Item,>({
  data,
  renderItem,
  withBackground = true,
  withBorder = true,
  withShadow = false,
  withDivider = true,
  scrollEnabled = true,
  onRefresh,
  ListHeaderComponent,
  ListFooterComponent,
  flatListProps,
  containerStyle = '',
  testID,
}: Props<Item>) => {
  const [isRefreshing, setIsRefreshing] = useState(false)

  const refresh = async () => {
    setIsRefreshing(true)
    try {
      await onRefresh?.()
    } catch (error) {
      Sentry.captureException(error)
    }
    setIsRefreshing(false)
  }

  return (
    <View
      style={tw`${withBackground ? 'bg-light' : ''} grow rounded-small py-3 ${containerStyle}
        ${withShadow ? 'elevation-3 shadow-radius-2 shadow-shade-m shadow-offset-0/1 shadow-opacity-100' : ''}
        ${withBorder ? 'border border-black-5' : ''}`}
    >
      <FlatList
        testID={testID}
        data={data}
        renderItem={renderItem}
        scrollEnabled={scrollEnabled}
        refreshControl={onRefresh && <RefreshControl refreshing={isRefreshing} onRefresh={refresh} />}
        ItemSeparatorComponent={withDivider ? ListItemDivider : undefined}
        ListHeaderComponent={ListHeaderComponent}
        ListFooterComponent={ListFooterComponent}
        {...flatListProps}
      />
    </View>
  )
}
