/** @jest-environment node */
import { ask, createOwner } from '../test-client'

const PATH = '/api/v2/partners/membership'
const LIST = `${PATH}?include_non_active=1`

const send = (method: string, token: string, body: object) => ask(PATH, { method, token, body })

test('a membership needs the code of its organisation, and belongs to one owner', async () => {
  // Without a `memberships` field the owner starts with none, so even the full list answers 404
  // instead of an empty array.
  const { token } = await createOwner({ countryId: 124 })
  const stranger = await createOwner()
  expect(await ask(LIST, { token })).toMatchObject({ status: 404 })
  // The code is a real one, but it belongs to 401, so 402 refuses it.
  expect(await send('POST', token, { partner_id: 402, identifier: 'PAWS-4821' })).toMatchObject({ status: 422 })

  const { data } = await send('POST', token, { partner_id: 401, identifier: 'paws-4821' })
  const { id } = data as { id: number }
  // The other mix of case still passes the check of the code, and so gets as far as the check for
  // duplicates: 409, not 422.
  expect(await send('POST', token, { partner_id: 401, identifier: 'PAWS-4821' })).toMatchObject({ status: 409 })
  // Another owner's membership is answered like one that does not exist.
  expect(await send('DELETE', stranger.token, { membership_id: id })).toMatchObject({ status: 404 })
  expect(await ask(LIST, { token })).toMatchObject({ data: [{ id, partnerId: 401, status: 'active' }] })

  // The operation accepts the owner's token where its form on the clinic page suggests an e-mail
  // address.
  await ask('/clinic/expire-memberships', { method: 'POST', body: { owner: token } })
  expect(await ask(PATH, { token })).toMatchObject({ status: 404 })
  expect(await ask(LIST, { token })).toMatchObject({ data: [{ status: 'expired' }] })

  expect(await send('DELETE', token, { membership_id: id })).toMatchObject({ status: 200 })
  expect(await ask(LIST, { token })).toMatchObject({ status: 404 })
})

test('members pay less, or nothing for so many consultations, until the membership expires', async () => {
  const { token, animals } = await createOwner({
    countryId: 124,
    animals: [{ name: 'Rex' }],
    memberships: ['PAWS-4821'],
  })
  const priceOf = async (service: number) => {
    const query = `service=${service}&animal=${animals[0]!.id}&country=124`
    const { amount, discounts } = await ask(`/api/v2/payments/price?${query}`, { token })
    return { amount, discounts }
  }
  const fromUnion = { type: 'membership', description: 'Pet Owners’ Union' }
  // A fifth off 54.24 leaves 43.392, rounded to 43.39. The discount of 9.6 is a fifth of 48, so it
  // is not the difference between the two amounts, which is 10.85.
  expect(await priceOf(1)).toEqual({ amount: 43.39, discounts: [{ ...fromUnion, discountAmount: 9.6 }] })
  // Service 4 has no percentage but four consultations a year. This owner has used none, so the
  // whole price is taken off.
  expect(await priceOf(4)).toEqual({ amount: 0, discounts: [{ ...fromUnion, discountAmount: 40 }] })
  await ask('/clinic/expire-memberships', { method: 'POST', body: { owner: token } })
  expect(await priceOf(1)).toEqual({ amount: 54.24, discounts: null })
})

test('organisations and insurers share an address, but no list', async () => {
  const { token } = await createOwner({ countryId: 124 })
  const idsOf = async (query: string) => {
    const { partners } = await ask(`/api/v2/partners${query}`, { token })
    return (partners as { id: number }[]).map(({ id }) => id)
  }
  expect(await idsOf('?type=membership&countryId=124')).toContain(401)
  expect(await idsOf('?type=membership&countryId=826')).toEqual([])
  // Without `type=membership` the organisations' handler passes the request on, so their ids must
  // be missing here.
  expect(await idsOf('?test=1')).not.toContain(401)
})
