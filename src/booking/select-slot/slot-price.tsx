import { memo } from 'react'
import { View } from 'react-native'
import { Config } from '~/packages/constants'
import { removeDecimalFromPriceIfNeeded } from '~/packages/localisation'
import { featureConfigurations, tw } from '~/packages/theme'
import { Fade, Shimmer, Typography } from '~/packages/ui-kit/atoms'
import type { ServicePrice } from '~/src/services'
import { SHIMMER_PLACEHOLDER_BASE_STYLE } from './shimmer-placeholder-style'

/** What a time costs, as its row names it. Without an amount the row names none. */
export const slotAmount = ({ amount, netPrice, discountAmount, discounts }: ServicePrice, showNetPrice: boolean) => {
  const shown = showNetPrice ? netPrice && Math.max(0, netPrice - (discountAmount || 0)) : amount
  if (showNetPrice && !netPrice) return undefined
  return shown === 0 && discounts?.length ? undefined : shown
}

/** As wide as most prices, so that the languages beside it don't move when it comes. */
const PLACE = 'ml-2 min-w-14 items-end'

export const SlotPrice = memo(function SlotPrice({ slotPrice }: { slotPrice?: ServicePrice }) {
  if (!slotPrice)
    return Config.E2E ? null : (
      <View style={tw`${PLACE}`}>
        <Shimmer width={50} height={22} extraStyle={SHIMMER_PLACEHOLDER_BASE_STYLE} testID="SlotListItemPriceLoader" />
      </View>
    )

  const price = slotAmount(slotPrice, featureConfigurations.booking.showNetPrice)
  if (price === undefined) return <View style={tw`${PLACE}`} />
  return (
    <Fade style={tw`${PLACE}`}>
      <Typography
        type="h3"
        text={removeDecimalFromPriceIfNeeded({ price, currencyCode: slotPrice.currency.currency_code })}
        extraStyle="text-accent"
        testID="SlotListItemPrice"
      />
    </Fade>
  )
})
