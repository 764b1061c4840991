import type { LowestPrice } from '../service'

interface Display {
  /** Where taxes are told apart, the price stands without them. */
  showNetPrice: boolean
  showDiscountDescription: boolean
}

/** Which amount the page of a service names, and what made it lower. */
export const shownPrice = (price: LowestPrice, { showNetPrice, showDiscountDescription }: Display) => {
  const { amount, netPrice, discountAmount, discounts } = price
  return {
    amount: showNetPrice && netPrice ? Math.max(0, netPrice - (discountAmount || 0)) : amount,
    discount: showDiscountDescription ? discounts?.[0]?.description : undefined,
  }
}
