import { FlashList, type ListRenderItem, type ViewToken } from '@shopify/flash-list'
import { useCallback, useEffect, useRef, type ReactElement } from 'react'
import { View } from 'react-native'
import { useTranslation } from '~/packages/localisation'
import { tw } from '~/packages/theme'
import { COLUMN, useBottomSpacing } from '~/packages/ui-kit'
import { Fade, LoadingSpinner, Typography } from '~/packages/ui-kit/atoms'
import type { Slot } from '../slot'
import { SlotListItem } from './slot-list-item'
import { useSlotPrices } from './use-slot-prices'

const ROW_HEIGHT = 93
const LAST_DELAYED_ROW = 5
const seenLongEnough = { itemVisiblePercentThreshold: 50, minimumViewTime: 500 }

interface Props {
  slots: Slot[]
  isFetching: boolean
  onSlotSelected: (slot: Slot) => void
  /** Below the last row. */
  footer: ReactElement
}

/** The free times of a day. Prices come while one reads. */
export const SlotList = ({ slots, isFetching, onSlotSelected, footer }: Props) => {
  const { t } = useTranslation()
  const { bottomSpacing } = useBottomSpacing()
  const { prices, seeRows } = useSlotPrices(slots)

  const latest = useRef({ seeRows, onSlotSelected })
  useEffect(() => {
    latest.current = { seeRows, onSlotSelected }
  })
  const select = useCallback((slot: Slot) => latest.current.onSlotSelected(slot), [])
  const onSeen = useCallback(({ viewableItems }: { viewableItems: ViewToken<Slot>[] }) => {
    const rows = viewableItems.flatMap(({ index }) => index ?? [])
    if (rows.length > 0) latest.current.seeRows(Math.min(...rows), Math.max(...rows) + 1) // the next one is half seen
  }, [])

  const drawRow: ListRenderItem<Slot> = ({ item, index }) => (
    <SlotListItem
      slot={item}
      slotPrice={prices[item.id]}
      onPress={select}
      isLast={index === slots.length - 1}
      delayMs={index > LAST_DELAYED_ROW ? 0 : 50 * index}
      testID={`SlotListItem-${index}`}
    />
  )

  if (isFetching)
    return (
      <Fade style={tw`flex-1 items-center justify-center gap-4`} testID="SlotList">
        <LoadingSpinner />
        <Typography type="body" text={t('features.booking.slot.checking_for_availability')} />
      </Fade>
    )
  return (
    <View style={tw`flex-1`} testID="SlotList">
      <FlashList
        testID="SlotListFlashList"
        data={slots}
        extraData={prices}
        renderItem={drawRow}
        keyExtractor={({ id }) => id}
        drawDistance={6 * ROW_HEIGHT}
        viewabilityConfig={seenLongEnough}
        onViewableItemsChanged={onSeen}
        ListFooterComponent={footer}
        contentContainerStyle={[tw`${COLUMN}`, { paddingBottom: bottomSpacing }]}
      />
    </View>
  )
}
