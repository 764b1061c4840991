import { removeDecimalFromPriceIfNeeded } from '~/packages/localisation'
import type { LowestPrice } from './service'

/** What the owner pays; an empty text where the service has no price. */
export const formatPrice = (price?: LowestPrice) =>
  price?.amount === undefined
    ? ''
    : removeDecimalFromPriceIfNeeded({ price: price.amount, currencyCode: price.currency.currency_code })
