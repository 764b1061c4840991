import i18n from '~/packages/localisation'
import { featureConfigurations } from '~/packages/theme'
import { aSlotPrice } from '../booking-fixture'
import { buildCostItems } from './cost-items'

const code = { type: 'promo-code', description: 'Half the price', discountAmount: 12 }
const nothing = { type: 'insurance', description: 'Harbour', discountAmount: 0 }

beforeAll(() => i18n.changeLanguage('en_GB'))

test.each([
  ['in full', {}, false, '', ['Service fee £24.00', 'Total £24.00']],
  ['with its taxes', {}, true, '', ['Service fee £20.00', 'Subtotal £20.00', 'VAT (20%) £4.00', 'Total £24.00']],
  ['under the service’s own name', {}, false, 'Talk to a vet', ['Talk to a vet £24.00', 'Total £24.00']],
  [
    'with the discounts that take something off',
    { amount: 12, discounts: [nothing, code] },
    false,
    '',
    ['Service fee £24.00', 'Half the price -£12.00', 'Total £12.00'],
  ],
  ['that is nothing', { amount: 0 }, false, '', ['Service fee £24.00', 'Total £0']],
  ['without a currency', { currency: undefined }, false, '', []],
])('a price %s', (_name, price, showBookingTaxesBreakdown, feeLabel, rows) => {
  jest.replaceProperty(featureConfigurations, 'booking', {
    ...featureConfigurations.booking,
    showBookingTaxesBreakdown,
  })
  const items = buildCostItems({ ...aSlotPrice(), ...price } as ReturnType<typeof aSlotPrice>, feeLabel)
  expect(items.map(({ label, value }) => `${label} ${value}`)).toEqual(rows)
})
