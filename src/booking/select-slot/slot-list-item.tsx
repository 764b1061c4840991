import { memo } from 'react'
import { View } from 'react-native'
import { formatToStringHour } from '~/packages/localisation'
import { tw } from '~/packages/theme'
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
  testID: string
}

export const SlotListItem = memo(function SlotListItem({ slot, slotPrice, onPress, isLast, testID }: Props) {
  const { displayName, avatarUrl } = slot.veterinarian
  return (
    <View style={tw`px-6`}>
      <ListItemAction
        testID={testID}
        primaryLabel={formatToStringHour(slot.dateTime)}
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
    </View>
  )
})
