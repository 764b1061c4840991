/** @jest-environment node */
import { ask, createOwner } from '../test-client'
import { insurers } from './insurers'

const PARTNERS = '/api/v2/partners'

/**
 * Makes an owner with two pets, and helpers that act with the owner's token. insurerOf asks the
 * server anew and gives undefined for a pet without an insurer.
 */
const createInsuredOwner = async () => {
  const { token, animals } = await createOwner({ animals: [{ name: 'Bella' }, { name: 'Rex' }] })
  const post = (path: string, body: object = {}) => ask(`${PARTNERS}/${path}`, { method: 'POST', token, body })
  const insurerOf = async (animalId: number) => {
    const { data } = await ask(`/api/v2/animals/${animalId}`, { token })
    return (data as { insuranceCompany: { name: string } | null }).insuranceCompany?.name
  }
  return { token, animalId: animals[0]!.id, otherId: animals[1]!.id, post, insurerOf }
}

test('an insurer without policy numbers takes any pet, the others only a right number', async () => {
  const { animalId, post, insurerOf } = await createInsuredOwner()
  // Insurer 301 has neither asksFor nor a pattern for numbers, so no policy number is needed.
  expect(await post('add-insurance', { animalId, partnerId: 301 })).toMatchObject({ status: 200 })
  expect(await insurerOf(animalId)).toBe('Heartwell Pet Cover')

  // "GM-1" has one digit where the pattern of 302 wants six. Insurer 303 looks for policies
  // itself, and no lookup has been made yet.
  expect(await post('add-insurance', { animalId, partnerId: 302, policyNumber: 'GM-1' })).toMatchObject({ status: 422 })
  expect(await post('add-insurance', { animalId, partnerId: 303 })).toMatchObject({ status: 422 })
  // Both refusals must leave the earlier insurer in place.
  expect(await insurerOf(animalId)).toBe('Heartwell Pet Cover')
  await post('add-insurance', { animalId, partnerId: 302, policyNumber: 'GM-204881' })
  expect(await insurerOf(animalId)).toBe('Green Meadow Insurance')
})

test('a policy that was found is bound to one pet of its owner alone, and says what it covers', async () => {
  const { token, animalId, otherId, post, insurerOf } = await createInsuredOwner()
  const holder = { firstName: 'Ada', lastName: 'Berg', dateOfBirth: '1988-04-12', postalCode: 'N1' }
  // The blank postal code is refused before the insurer is asked, as 303 needs all four details.
  expect(await post('303/lookup', { ...holder, postalCode: '' })).toMatchObject({ status: 422 })
  const { animals } = await post('303/lookup', holder)
  // Insurer 303 finds "several": a policy for both of the owner's pets, and one for Old Sam, who
  // isn't among them.
  expect(animals).toMatchObject([{ name: 'Bella' }, { name: 'Rex' }, { name: 'Old Sam' }])
  const [{ id }] = animals as [{ id: number }]

  const stranger = await createInsuredOwner()
  // Two different refusals: a stranger doesn't find the policy at all, while its owner finds it
  // but may not bind it to the stranger's pet.
  expect(await stranger.post(`policy/${id}/bind`, { animalId: stranger.animalId })).toMatchObject({ status: 404 })
  expect(await post(`policy/${id}/bind`, { animalId: stranger.animalId })).toMatchObject({ status: 403 })
  expect(await post(`policy/${id}/bind`, { animalId })).toMatchObject({ status: 200 })
  // Rex stays without an insurer although a policy in his name was found, because binding touches
  // the named pet alone.
  expect([await insurerOf(animalId), await insurerOf(otherId)]).toEqual(['Highland Mutual', undefined])
  expect(await ask(`${PARTNERS}/303/coverage/${animalId}`, { token })).toMatchObject({
    veterinary: { unlimited: true },
  })
  // Rex has no insurer, so the one in the path can't match.
  expect(await ask(`${PARTNERS}/303/coverage/${otherId}`, { token })).toMatchObject({ status: 404 })

  const { policyNumber } = (animals as [{ policyNumber: string }])[0]
  await post('remove-insurance', { animalId })
  // Removing the insurance doesn't undo the lookup, so the number that was found is still accepted
  // for 303.
  expect(await post('add-insurance', { animalId, partnerId: 303, policyNumber })).toMatchObject({ status: 200 })
})

test('an insurer that knows the owner links the pets itself', async () => {
  const { animalId, post, insurerOf } = await createInsuredOwner()
  // Insurer 306 asks for "ssn" alone, which the route doesn't demand, so an empty body passes. It
  // answers "linked", which sets the insurer on the pets and names none.
  expect(await post('306/lookup')).not.toHaveProperty('animals')
  expect(await insurerOf(animalId)).toBe('Pawsworth')
  // Insurer 308 passes the same check but finds "nothing", which ends in a 404.
  expect(await post('308/lookup')).toMatchObject({ status: 404 })
})

test('the insurer’s own edition fetches the insured pets, later also those that were added since', async () => {
  // The owner starts without a name, so that the name seen after the sync must have come from it.
  const { token, user } = await createOwner({ firstName: '', lastName: '' })
  const names = async () => ((await ask('/api/v2/animals', { token })).data as { name: string }[]).map(pet => pet.name)
  const { id } = insurers.find(({ isHidden }) => isHidden)!
  const sync = (path: string) => ask(`${PARTNERS}/${id}/${path}`, { method: 'POST', token, body: {} })
  await sync('sync')
  expect(await names()).toEqual(['Bella', 'Oscar'])
  expect(await ask('/api/v2/user', { token })).toMatchObject({ data: { firstName: 'Robin' } })
  await ask('/clinic/insurer-pet', { method: 'POST', body: { key: user.email, name: 'Clover' } })
  // The second fetch adds Clover and must not bring Bella and Oscar twice.
  await sync('re-sync')
  expect(await names()).toEqual(['Bella', 'Oscar', 'Clover'])
})
