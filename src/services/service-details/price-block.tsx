/*
 * Draws the price row of a service, with a discount line if there is one. `shownPrice` works out
 * the amount and the discount from the price and two switches of the theme. While no price is
 * passed a spinner takes the place of the amount, which fades in once it is there.
 */
import { View } from 'react-native'
import { removeDecimalFromPriceIfNeeded, useTranslation } from '~/packages/localisation'
import { featureConfigurations, tw } from '~/packages/theme'
import { BASE_CLASSES, Fade, LoadingSpinner, Typography } from '~/packages/ui-kit/atoms'
import type { LowestPrice } from '../service'
import { shownPrice } from './shown-price'

const { booking, serviceDetailsScreen } = featureConfigurations
const display = {
  showNetPrice: booking.showNetPrice,
  showDiscountDescription: serviceDetailsScreen.showDiscountDescription,
}

/** Has the height of a line, and no width. */
const NO_TEXT = '\u200B'

/** Without a price it waits for one, and is as high as with it. */
export const PriceBlock = ({ price }: { price?: LowestPrice }) => {
  const { t } = useTranslation()
  // Without a price both values are undefined, which leaves only the label and the spinner. The
  // amount is compared with undefined further down, so a price of 0 is drawn too. A price that
  // yields no amount shows neither spinner nor number.
  const { amount, discount } = price ? shownPrice(price, display) : {}
  return (
    <View accessible style={tw`min-h-11 flex-row items-center justify-between gap-4 py-1`}>
      <View style={tw`shrink`}>
        <Typography type="primary" text={t('features.booking.price')} />
        {!!discount && <Typography text={discount} />}
      </View>
      <View style={tw`flex-row items-center py-1.5`}>
        <Typography text={NO_TEXT} extraStyle={BASE_CLASSES.h2} />
        {!price && <LoadingSpinner testID="ServiceDetailsScreenPriceLoadingIndicator" size={24} />}
        {price && amount !== undefined && (
          <Fade inMs={300} style={tw`flex-row items-baseline gap-2`}>
            <Typography text={t('global.from')} />
            <Typography
              testID="ServiceDetailsScreenPrice"
              type="h2"
              text={removeDecimalFromPriceIfNeeded({ price: amount, currencyCode: price.currency.currency_code })}
            />
          </Fade>
        )}
      </View>
    </View>
  )
}
