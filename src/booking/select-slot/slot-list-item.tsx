import { memo } from 'react'
import { View } from 'react-native'
import { formatToStringHour } from '~/packages/localisation'
import { colors, tw } from '~/packages/theme'
import { useColumnWidth } from '~/packages/ui-kit'
import { BASE_CLASSES, Fade, Icon, Image, Touchable, Typography } from '~/packages/ui-kit/atoms'
import { ListItemDivider } from '~/packages/ui-kit/molecules'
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

/** In a narrower window the languages find no room beside the picture, nor does "07:30 AM" at its usual size. */
const ROOMY = 360

/** Drawn anew only when something of its own has changed. */
export const SlotListItem = memo(function SlotListItem({ slot, slotPrice, onPress, isLast, delayMs, testID }: Props) {
  const { displayName, avatarUrl } = slot.veterinarian
  const time = formatToStringHour(slot.dateTime)
  const isTight = useColumnWidth() < ROOMY
  const isSmall = isTight && time.length > '07:30'.length
  return (
    <Fade delayMs={delayMs} style={tw`px-6`}>
      <Touchable testID={testID} accessibilityRole="button" onPress={() => onPress(slot)} style={tw`py-2.5`}>
        <View style={tw`flex-row items-center`}>
          <Image
            source={{ uri: avatarUrl }}
            size={isTight ? 's' : 'm'}
            containerStyle={isTight ? 'mr-3 rounded-image-m' : 'mr-5.5'}
          />
          <View style={tw`flex-1`}>
            <View style={tw`flex-row items-center`}>
              <View style={tw`flex-1`}>
                <Typography
                  type="primary"
                  text={isSmall ? time.replace(/\s/, ' ') : time} // if it still has to break, then before "AM"
                  // What one chooses by is louder than the price, which is often the same.
                  extraStyle={BASE_CLASSES[isSmall ? 'h3' : 'h2']}
                  testID={`${testID}-primary-label`}
                />
              </View>
              <SlotPrice slotPrice={slotPrice} />
              <View style={tw`ml-2`}>
                <Icon icon="ChevronRightIcon" size={24} fill={colors.icon.default} />
              </View>
            </View>
            <Typography text={displayName} extraStyle="text-black-1" testID={`${testID}-secondary-label`} />
            {!isTight && <SlotLanguages slot={slot} />}
          </View>
        </View>
        {isTight && <SlotLanguages slot={slot} />}
      </Touchable>
      <ListItemDivider marginLeft={isLast || isTight ? 'default' : 'l'} extraStyle="my-0" />
    </Fade>
  )
})
