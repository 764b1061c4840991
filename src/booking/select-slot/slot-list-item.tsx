import { memo } from 'react'
import { formatToStringHour } from '~/packages/localisation'
import { tw } from '~/packages/theme'
import { useColumnWidth } from '~/packages/ui-kit'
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

/** In a narrower window "07:30 AM" is written smaller: it finds no room beside the price. */
const ROOMY = 360

/** Drawn anew only when something of its own has changed. */
export const SlotListItem = memo(function SlotListItem({ slot, slotPrice, onPress, isLast, delayMs, testID }: Props) {
  const { displayName, avatarUrl } = slot.veterinarian
  const time = formatToStringHour(slot.dateTime)
  const isTight = useColumnWidth() < ROOMY && time.length > '07:30'.length
  return (
    <Fade delayMs={delayMs} style={tw`px-6`}>
      <ListItemAction
        testID={testID}
        primaryLabel={isTight ? time.replace(/\s/, ' ') : time} // if it still has to break, then before "AM"
        // What one chooses by is louder than the price, which is often the same.
        primaryLabelExtraStyle={BASE_CLASSES[isTight ? 'h3' : 'h2']}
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
