/** @jest-environment node */
import { app } from '../app'
import { ask, createOwner } from '../test-client'

/**
 * Takes a new owner as far as an open checkout: appointment, free time, reservation, checkout. The
 * outcome has to be chosen before the checkout, which stores it, and the owner's token as key
 * keeps the choice from other tests.
 */
const startPaying = async (next = 'usual') => {
  const { token, animals } = await createOwner({ animals: [{ name: 'Rex' }] })
  await ask('/clinic/payments', { method: 'POST', body: { next, key: token } })
  const created = await ask(`/api/v2/appointments?serviceId=1&animalId=${animals[0]?.id}`, { method: 'POST', token })
  const { id } = created.data as { id: number }
  // 9e7 milliseconds are 25 hours.
  const window = `fromDateTime=${new Date().toISOString()}&toDateTime=${new Date(Date.now() + 9e7).toISOString()}`
  const times = await ask(`/api/v2/slots?${window}&countryId=826&serviceId=1&animalTypeId=1`, { token })
  const [time] = times.data as { id: string }[]
  await ask(`/api/v2/appointments/${id}/reservation?reservationId=${time?.id}`, { method: 'POST', token })
  const checkout = (body?: object) =>
    ask(`/api/v2/payments/psp/appointment/${id}/checkout`, { method: 'POST', token, body })
  const { checkoutUrl } = await checkout()
  const pay = async (number = '4242 4242 4242 4242') => {
    const page = await app.request(checkoutUrl as string, { method: 'POST', body: new URLSearchParams({ number }) })
    // The messages stand as JSON in an attribute, with their quotes escaped. A page without the
    // attribute makes `JSON.parse` throw, so it can't pass for one with an empty list.
    const [, messages = ''] = /data-messages="([^"]*)"/.exec(await page.text()) ?? []
    return JSON.parse(messages.replaceAll('&quot;', '"')) as object[]
  }
  // A pending appointment is in no list, so one entry means that it is booked.
  const isBooked = async () => ((await ask('/api/v2/appointments', { token })).data as object[]).length === 1
  return { id, token, checkout, pay, isBooked }
}

test('a payment books the held time once, however often the page is sent', async () => {
  const { id, checkout, pay, isBooked } = await startPaying()
  expect(await isBooked()).toBe(false)
  const complete = [{ type: 'PaymentComplete', payload: { appointment_id: id } }]
  expect(await pay()).toEqual(complete)
  // The hold ended with the first payment; this page comes from the stored payment alone.
  expect(await pay()).toEqual(complete)
  expect(await isBooked()).toBe(true)
  // The status is checked before the payment, hence this code and not `APPOINTMENT_ALREADY_PAID`.
  expect(await checkout()).toMatchObject({ status: 409, errorCode: 'APPOINTMENT_ALREADY_CONFIRMED' })
})

// The last column says whether a booking follows. In the last case it does, though the page
// carries no message. An `undefined` card means the default number.
test.each([
  ['with a card that is refused', 'usual', '4000 0000 0000 0002', ['card_declined'], false],
  ['that the provider can’t begin', 'not-created', undefined, ['PSP.GP.TRN-CREATE'], false],
  ['whose news get lost', 'untold', undefined, [], true],
])('a payment %s', async (_name, next, card, errorCodes, books) => {
  const { pay, isBooked } = await startPaying(next)
  expect(await pay(card)).toEqual(errorCodes.map(errorCode => ({ type: 'PaymentError', payload: { errorCode } })))
  expect(await isBooked()).toBe(books)
})

test('nobody pays for a time that is gone, or for what is free', async () => {
  const { token, checkout, pay, isBooked } = await startPaying()
  // The refused checkout creates nothing, so `pay` below still uses the first one.
  expect(await checkout({ promoCodeIdentifier: 'FREE' })).toMatchObject({ status: 409, errorCode: 'NOTHING_TO_PAY' })
  await ask('/clinic/end-holds', { method: 'POST', body: { key: token } })
  // Without a hold the lapsed page comes back, which has no messages.
  expect(await pay()).toEqual([])
  expect(await isBooked()).toBe(false)
})
