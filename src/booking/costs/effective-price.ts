import type { ServicePrice } from '~/src/services'

export const PROMO_CODE = 'promo-code'

/** What the applied code is called; an empty text while none takes anything off. */
export const getAppliedPromoCodeFromApi = (price?: ServicePrice) =>
  price?.discounts?.find(({ type, discountAmount }) => type === PROMO_CODE && discountAmount > 0)?.description ?? ''

/** Why the service gave no discount of this type, in its own words. */
export const getDiscardedDiscountError = (price: ServicePrice | undefined, type: string) => {
  const discarded = price?.discardedDiscounts?.find(discount => discount.type === type)
  return discarded && (discarded.discardedReason || discarded.description)
}

/** The price that counts: a failed request leaves the one before it in force. */
export const getEffectivePriceData = (hasFailed: boolean, lastPrice?: ServicePrice, currentPrice?: ServicePrice) =>
  hasFailed ? lastPrice : currentPrice

/** The price whose rows are shown. */
export const getDataSourceForCostItems = (hasFailed: boolean, lastPrice?: ServicePrice, currentPrice?: ServicePrice) =>
  getEffectivePriceData(hasFailed, lastPrice, currentPrice) ?? currentPrice
