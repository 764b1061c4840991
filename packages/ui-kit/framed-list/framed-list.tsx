import { useState, type ReactElement } from 'react'
import { FlatList, View, type FlatListProps } from 'react-native'
import { Sentry } from '~/packages/monitoring'
import { tw } from '~/packages/theme'
import { listFrame } from '../card-frame'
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
  const isFramed = withBackground || withBorder || withShadow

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
    <View style={tw`shrink grow py-2 ${listFrame({ withBackground, withBorder, withShadow })} ${containerStyle}`}>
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
        // The dividers reach over the padding, to the frame.
        contentContainerStyle={[tw`${isFramed ? 'px-4' : ''}`, flatListProps?.contentContainerStyle]}
      />
    </View>
  )
}
