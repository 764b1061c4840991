/*
 * Turns the number of products that a vet recommended into a priced list with a cart, in the
 * owner's currency. The products are the first ones of a fixed catalogue, so its order decides
 * which are shown. Sums are made in pounds and converted at the end.
 */
import type { Context } from 'hono'
import type { Appointment } from '../appointments/records'
import { showVet } from '../appointments/show-appointment'
import { pictureUrl } from '../picture-url'
import { findCurrency } from '../services/prices'

/** Prices in pounds. */
const catalogue = [
  { name: 'Oat shampoo', brand: 'Elm & Oak', picture: 'shampoo', price: 14, salePrice: 11.9, option: '250 ml' },
  { name: 'Toothbrush set', brand: 'Bright Bite', picture: 'toothbrush', price: 9.5, salePrice: null, option: null },
  { name: 'Tick collar', brand: 'Meadow', picture: 'tick-collar', price: 24, salePrice: 20, option: 'Medium' },
]

/**
 * The upper bound for a count that the catalogue can fill; a greater one would just show all of
 * it.
 */
export const MOST_PRODUCTS = catalogue.length

/** With the shop in which the application signs its owner in. */
const shop = 'https://www.quilmar.example/shop'

/**
 * Gives an amount with two decimals, not a number of cents: 6.104 becomes 610.4, then 610, then
 * 6.1.
 */
const inCents = (amount: number) => Math.round(amount * 100) / 100

/** The products that a vet recommended, as the shop would sell them to the owner. */
export const showProducts = (
  { booking, productCount, countryId }: Pick<Appointment, 'booking'> & { productCount: number; countryId: number },
  context: Context,
) => {
  const { perPound, currency_code: currencyCode } = findCurrency(countryId)
  // Converts before rounding, so the rounding happens once, in the currency that is shown. The
  // text keeps both decimals, as in 9.50, where the value is 9.5.
  const amount = (pounds: number) => {
    const value = inCents(pounds * perPound)
    return { value, formatted: `${value.toFixed(2)} ${currencyCode}` }
  }
  const products = catalogue.slice(0, productCount)
  const baseTotal = products.reduce((sum, { price }) => sum + price, 0)
  // A product without a sale price counts at its full price. With all three products the base is
  // 14 + 9.5 + 24 = 47.5 and the total 11.9 + 9.5 + 20 = 41.4, so 6.1 pounds are saved.
  const total = products.reduce((sum, { price, salePrice }) => sum + (salePrice ?? price), 0)
  return {
    veterinarian: booking && showVet(booking.vet, context),
    bookingDate: booking?.dateTime,
    products: products.map(({ name, brand, picture, price, salePrice, option }, index) => ({
      id: index + 1,
      name,
      url: `${shop}/products/${picture}`,
      imageUrl: pictureUrl(context, picture),
      animalTypes: ['dog', 'cat'],
      brandName: brand,
      isAvailable: true,
      basePrice: amount(price),
      salePrice: salePrice === null ? null : amount(salePrice),
      options: option ? [{ name: option, values: [option] }] : [],
    })),
    cartUrl: `${shop}/cart?products=${products.map(({ picture }) => picture).join(',')}`,
    currencyCode,
    discount: { amount: 15, type: 'percentage', formatted: '15%' },
    total: amount(total),
    baseTotal: amount(baseTotal),
    savingsTotal: amount(baseTotal - total),
  }
}
