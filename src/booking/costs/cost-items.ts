import i18n from '~/packages/localisation'
import { featureConfigurations } from '~/packages/theme'
import type { ServicePrice } from '~/src/services'

/** One row of the costs, ready to be shown. */
export interface CostItem {
  id: string
  label: string
  value: string
  /** Takes something off. */
  isEmphasized?: boolean
  testID: string
}

/** "£24.00", but "£0". */
export const formatCurrency = (value: number, currency: string) => {
  const decimals = value === 0 ? 0 : 2
  return i18n.t('global.i18n_currency', {
    value,
    currency,
    minimumFractionDigits: decimals,
    maximumFractionDigits: decimals,
  })
}

/** The rows from the fee to the total. `feeLabel` is what the service calls its fee. */
export const buildCostItems = (price?: ServicePrice, feeLabel?: string): CostItem[] => {
  if (!price?.currency) return []
  const { showBookingTaxesBreakdown } = featureConfigurations.booking
  const { netPrice, grossPrice, discountAmount = 0, amount, currency } = price
  const discounts = price.discounts ?? []
  const taxes = (showBookingTaxesBreakdown && price.taxes) || []
  const money = (value: number) => formatCurrency(value, currency.currency_code)

  return [
    {
      id: 'net-price',
      label: feeLabel || i18n.t('features.booking.service_fee'),
      value: money(showBookingTaxesBreakdown ? netPrice : grossPrice),
      testID: 'BookingCostItemNetPrice',
    },
    ...discounts.flatMap((discount, index) =>
      discount.discountAmount > 0
        ? {
            id: `discount-${index}`,
            label: discount.description,
            value: money(-discount.discountAmount),
            isEmphasized: true,
            testID: `BookingCostItemDiscount${index}`,
          }
        : [],
    ),
    ...(taxes.length > 0
      ? [
          {
            id: 'subtotal',
            label: i18n.t('features.booking.cost_breakdown.subtotal'),
            value: money(netPrice - discountAmount),
            testID: 'BookingCostItemSubtotal',
          },
        ]
      : []),
    ...taxes.flatMap(({ description, taxRate, taxAmount }, index) =>
      taxAmount > 0
        ? {
            id: `tax-${index}`,
            label: i18n.t('features.booking.cost_breakdown.tax_label', { type: description, rate: taxRate }),
            value: money(taxAmount),
            testID: `BookingCostItemTax${index}`,
          }
        : [],
    ),
    { id: 'total', label: i18n.t('features.booking.total'), value: money(amount), testID: 'BookingCostItemTotal' },
  ]
}
