import { aPrice } from '../services-fixture'
import { shownPrice } from './shown-price'

test.each([
  ['with its taxes', { amount: 339, netPrice: 300 }, false, 339],
  ['without them', { amount: 282.5, netPrice: 300, discountAmount: 50 }, true, 250],
  ['as nothing when all is covered, taxes too', { amount: 0, netPrice: 48, discountAmount: 54.24 }, true, 0],
  ['in full where there is no price without taxes', { amount: 339, netPrice: 0 }, true, 339],
])('a price is shown %s', (_name, price, showNetPrice, amount) => {
  expect(shownPrice(aPrice(price), { showNetPrice, showDiscountDescription: true }).amount).toBe(amount)
})
