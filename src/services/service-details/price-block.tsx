import { View } from 'react-native'
import { removeDecimalFromPriceIfNeeded, useTranslation } from '~/packages/localisation'
import { featureConfigurations, tw } from '~/packages/theme'
import { Fade, LoadingSpinner, Typography } from '~/packages/ui-kit/atoms'
import type { LowestPrice } from '../service'
import { shownPrice } from './shown-price'

const { booking, serviceDetailsScreen } = featureConfigurations
const display = {
  showNetPrice: booking.showNetPrice,
  showDiscountDescription: serviceDetailsScreen.showDiscountDescription,
}

export const PriceBlock = ({ price, isFetching }: { price: LowestPrice; isFetching: boolean }) => {
  const { t } = useTranslation()
  const { amount, discount } = shownPrice(price, display)
  return (
    <View accessible style={tw`min-h-11 flex-row items-center justify-between gap-4 py-2.5`}>
      <View style={tw`shrink`}>
        <Typography type="primary" text={t('features.booking.price')} />
        {!isFetching && !!discount && <Typography text={discount} />}
      </View>
      {isFetching && <LoadingSpinner testID="ServiceDetailsScreenPriceLoadingIndicator" size={24} />}
      {!isFetching && amount !== undefined && (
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
  )
}
