/** @jest-environment node */
import { createOwner, listOf } from '../test-client'
import { priceOf } from './prices'
import { services } from './records'

test('a market offers a rabbit less than a dog', async () => {
  const { token } = await createOwner()
  const offered = async (animalTypeId: number) =>
    (await listOf(`/api/v2/service?countryId=752&animalTypeId=${animalTypeId}`, token)).map(({ id }) => id)
  expect(await offered(1)).toEqual([1, 2, 3, 4, 6])
  expect(await offered(3)).toEqual([1])
})

test.each([
  ['in full', {}, { amount: 28.8, tax: 4.8, discounts: null }],
  ['with a code', { promoCode: ' half ' }, { amount: 14.4, tax: 2.4, discountAmount: 14.4 }],
  ['in Danish', { promoCode: 'half', language: 'da_DK' }, { discounts: [{ description: 'Halv pris' }] }],
  ['with a wrong code', { promoCode: 'NO' }, { amount: 28.8, discardedDiscounts: [{ type: 'promo-code' }] }],
  ['when an insurer covers it', { insurer: true, promoCode: 'HALF' }, { amount: 0, tax: 0, discountAmount: 28.8 }],
  [
    'to which the tax is added',
    { countryId: 124, promoCode: 'HALF' },
    { discountAmount: 24, amount: 27.12, tax: 3.12 },
  ],
])(
  'a price %s',
  (_name, asked: { countryId?: number; insurer?: boolean; promoCode?: string; language?: string }, expected) => {
    const { countryId = 826, insurer = false, ...rest } = asked
    const animal = { insuranceCompany: insurer ? { id: 1, name: 'Grelland', hasActiveIntegration: true } : null }
    expect(priceOf({ service: services[0], countryId, animal, ...rest })).toMatchObject(expected)
  },
)
