import { View } from 'react-native'
import { useTranslation } from '~/packages/localisation'
import { Sentry } from '~/packages/monitoring'
import { featureConfigurations, tw } from '~/packages/theme'
import { useFollowingState } from '~/packages/ui-kit'
import { Typography } from '~/packages/ui-kit/atoms'
import { Button, ListItemDivider } from '~/packages/ui-kit/molecules'
import { BookingCostsBreakdownItem } from './booking-costs-breakdown-item'
import { formatCurrency } from './cost-items'
import { CostsBreakdownLoading } from './costs-breakdown-loading'
import { PromoCodeInput } from './promo-code-input'
import type { BookingCosts } from './use-booking-costs-breakdown'

export type BookingCostsProps = Omit<BookingCosts, 'effectivePriceData' | 'askForPriceAnew'>
type RowsProps = Pick<BookingCostsProps, 'costItems' | 'currency' | 'isFetchingInitialPrice' | 'retryPrice'>

const CostRows = ({ costItems, currency, isFetchingInitialPrice, retryPrice }: RowsProps) => {
  const { t } = useTranslation()
  if (retryPrice)
    return (
      <View style={tw`flex-row items-center justify-between`}>
        <Typography type="primary" text={t('features.booking.total')} />
        <Button
          type="tertiary"
          text={t('global.retry')}
          onPress={retryPrice}
          extraContainerStyle="-mr-4"
          testID="RetryPriceButton"
        />
      </View>
    )
  if (costItems.length === 0) {
    if (isFetchingInitialPrice) return null
    return (
      <BookingCostsBreakdownItem
        id="total"
        label={t('features.booking.total')}
        value={formatCurrency(0, currency?.currency_code ?? '')}
        testID="BookingCostItemTotal"
      />
    )
  }
  if (featureConfigurations.booking.showCostsBreakdown)
    return costItems.map(item => <BookingCostsBreakdownItem key={item.id} {...item} />)

  const total = costItems.find(({ id }) => id === 'total')
  if (!total) Sentry.captureException('Total cost item not found')
  return total && <BookingCostsBreakdownItem {...total} />
}

/** What a booking costs, row by row, under the field for a promo code. */
export const BookingCostsBreakdown = ({
  promoCodeError,
  handleApplyPromoCode,
  handleRemovePromoCode,
  isPriceLoading,
  appliedPromoCodeValue,
  attemptedPromoCodeIdentifier = '',
  ...rows
}: BookingCostsProps) => {
  const { t } = useTranslation()
  const [promoCode, setPromoCode] = useFollowingState(attemptedPromoCodeIdentifier)

  const removePromoCode = () => {
    setPromoCode('')
    handleRemovePromoCode()
  }

  return (
    <View testID="BookingCostsBreakdownContainer">
      <View style={tw`pt-6`}>
        <Typography type="h3" text={t('features.booking.price')} />
      </View>
      <PromoCodeInput
        promoCode={promoCode}
        setPromoCode={setPromoCode}
        onApply={() => handleApplyPromoCode(promoCode)}
        onRemove={removePromoCode}
        error={promoCodeError}
        appliedPromoCode={appliedPromoCodeValue}
        isLoading={isPriceLoading}
      />
      <ListItemDivider extraStyle="mb-3 mt-0" />
      {rows.isFetchingInitialPrice ? (
        <CostsBreakdownLoading />
      ) : (
        <View>
          {/* While they are reckoned anew they hold their place: what stands below them can be pressed. */}
          <View
            testID="PriceItemsContainer"
            aria-hidden={isPriceLoading}
            style={tw`gap-1 ${isPriceLoading ? 'opacity-0' : ''}`}
          >
            <CostRows {...rows} />
          </View>
          {isPriceLoading && (
            <View style={tw`absolute inset-0 overflow-hidden`}>
              <CostsBreakdownLoading />
            </View>
          )}
        </View>
      )}
    </View>
  )
}
