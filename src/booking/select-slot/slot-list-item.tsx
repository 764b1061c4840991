import { memo } from 'react'
import { formatToStringHour } from '~/packages/localisation'
import { tw } from '~/packages/theme'
import { BASE_CLASSES, Fade } from '~/packages/ui-kit/atoms'
import { ListItemAction, ListItemDivider } from '~/packages/ui-kit/molecules'
import type { ServicePrice } from '~/src/services'
import type { Slot } from '../slot'
import { SlotLanguages } from './slot-languages'
import { SlotPrice } from './slot-price'

interface Props {
  slot: Slot
  /** Missing until it has come. */
  slotPrice?: ServicePrice
  onPress: (slot: Slot) => void
  isLast: boolean
  /** The first rows come one after the other. */
  delayMs?: number
  testID: string
}

/** Drawn anew only when something of its own has changed. */
export const SlotListItem = memo(function SlotListItem({ slot, slotPrice, onPress, isLast, delayMs, testID }: Props) {
  const { displayName, avatarUrl } = slot.veterinarian
  return (
    <Fade delayMs={delayMs} style={tw`px-6`}>
      <ListItemAction
        testID={testID}
        primaryLabel={formatToStringHour(slot.dateTime)}
        primaryLabelExtraStyle={BASE_CLASSES.h2} // what one chooses by is louder than the price, which is often the same
        secondaryLabel={displayName}
        secondaryLabelExtraStyle="text-black-1"
        image={{ source: { uri: avatarUrl }, size: 'm' }}
        value={<SlotPrice slotPrice={slotPrice} />}
        childrenPosition="middle"
        onPress={() => onPress(slot)}
      >
        <SlotLanguages slot={slot} />
      </ListItemAction>
      <ListItemDivider marginLeft={isLast ? 'default' : 'l'} extraStyle="my-0" />
    </Fade>
  )
})
