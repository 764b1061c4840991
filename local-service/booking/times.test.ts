/** @jest-environment node */
import { ask, createOwner } from '../test-client'

/**
 * The fields of a slot that the tests use. The id is a string because the route sends it as one.
 */
interface Time {
  id: string
  dateTime: string
}

const aDay = 24 * 60 * 60 * 1000

/**
 * Sets up an owner with one pet and a pending appointment, and returns functions tied to both.
 * Each call creates another owner, so a test can compare two of them.
 */
const startBooking = async () => {
  const { token, animals } = await createOwner({ animals: [{ name: 'Rex' }] })
  const query = `serviceId=1&animalId=${animals[0]?.id}`
  const created = await ask(`/api/v2/appointments?${query}`, { method: 'POST', token })
  const address = `/api/v2/appointments/${(created.data as { id: number }).id}`
  // The window is fixed here, from now to two days ahead. A test that moves the clock afterwards
  // therefore still asks for the same stretch of time.
  const [fromDateTime, toDateTime] = [Date.now(), Date.now() + 2 * aDay].map(time => new Date(time).toISOString())
  const window = new URLSearchParams({ fromDateTime: fromDateTime ?? '', toDateTime: toDateTime ?? '' })
  const getTimes = async () =>
    (await ask(`/api/v2/slots?${window}&countryId=826&serviceId=1&animalTypeId=1`, { token })).data as Time[]
  const hold = (time?: Time) => ask(`${address}/reservation?reservationId=${time?.id}`, { method: 'POST', token })
  // Any answer but 200 counts as not held.
  const isHeld = async () => (await ask(`${address}/reservation`, { token })).status === 200
  const confirm = (code = '') =>
    ask(`${address}/confirm?status=confirmed&promoCodeIdentifier=${code}`, { method: 'POST', token })
  return { token, getTimes, hold, isHeld, confirm }
}

test('a held time is booked once, and then no longer free', async () => {
  const { getTimes, hold, confirm } = await startBooking()
  const [first] = await getTimes()
  // The code makes the consultation free, so that the missing hold is what refuses it and not the
  // payment, which is checked earlier.
  expect(await confirm('FREE')).toMatchObject({ status: 404, errorCode: 'RESERVATION_EXPIRED' })
  expect(await hold(first)).toMatchObject({ status: 201, data: { slot: { length: 15 } } })
  // This refusal must leave the hold in place, as the next confirmation depends on it.
  expect(await confirm()).toMatchObject({ status: 402 })
  expect(await confirm('FREE')).toMatchObject({ status: 200, data: { booking: { dateTime: first?.dateTime } } })
  // The appointment is no longer pending, which is checked before cost and hold.
  expect(await confirm('FREE')).toMatchObject({ status: 409 })
  // Compared by value, since each request returns new objects.
  expect(await getTimes()).not.toContainEqual(first)
})

test('a time can be held when a quarter of an hour has begun since it was shown', async () => {
  const { getTimes, hold } = await startBooking()
  const [first] = await getTimes()
  // Ten minutes before the start, the time has gone from the list but must still be accepted. The
  // spy replaces Date.now alone; a plain new Date() still reads the real clock.
  const later = jest.spyOn(Date, 'now').mockReturnValue(Date.parse(first!.dateTime) - 10 * 60_000)
  const isShown = (await getTimes()).some(({ id }) => id === first?.id)
  const { status } = await hold(first)
  // Put back before the expectation, so that a failure does not leave the clock wrong for later
  // tests.
  later.mockRestore()
  expect([isShown, status]).toEqual([false, 201])
})

test('a hold lapses after ten minutes, or when the clinic ends it', async () => {
  const { token, getTimes, hold, isHeld } = await startBooking()
  const [first] = await getTimes()
  await hold(first)
  expect(await isHeld()).toBe(true)
  // The spy still calls the real clock while its argument is worked out, so this is one
  // millisecond more than ten minutes from now.
  const later = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 10 * 60_000 + 1)
  expect(await isHeld()).toBe(false)
  later.mockRestore()
  // Ends the hold by the owner's key, without naming the appointment.
  await ask('/clinic/end-holds', { method: 'POST', body: { key: token } })
  expect(await isHeld()).toBe(false)
})

test('the clinic takes times away from one owner, and gives them back', async () => {
  // The second owner shows that a change made with the first one's key stays with the first.
  const [one, other] = [await startBooking(), await startBooking()]
  const decide = (what: string) => ask('/clinic/times', { method: 'POST', body: { what, key: one.token } })
  const [first, second] = await one.getTimes()
  await decide('next')
  expect((await one.getTimes())[0]).toEqual(second)
  expect(await one.hold(first)).toMatchObject({ status: 409, errorCode: 'SLOT_NOT_AVAILABLE' })
  // What somebody takes from one owner is still there for the next, and can be taken from them as well.
  await ask('/clinic/times', { method: 'POST', body: { what: 'next', key: other.token } })
  // The other owner loses the first time too, because it was still free for them.
  expect((await other.getTimes())[0]).toEqual(second)
  await ask('/clinic/times', { method: 'POST', body: { what: 'usual', key: other.token } })
  await decide('all')
  expect(await one.getTimes()).toEqual([])
  // Taking everything from one owner leaves the other, whose times were given back just before,
  // with the full list.
  expect((await other.getTimes())[0]).toEqual(first)
  await decide('usual')
  expect((await one.getTimes())[0]).toEqual(first)
})
