import type { Appointment } from '~/packages/constants'
import { createMockAnimal, responseAppointmentDetails } from '~/packages/service-access/fixtures'
import { getOngoingAppointments, getOngoingAppointmentsForAnimal } from './ongoing-appointments'

const MINUTE_MS = 60_000

/** A quarter of an hour with a vet. */
const begunBefore = (ms: number, parts: Partial<Appointment> = {}): Appointment => {
  const dateTime = new Date(Date.now() - ms).toISOString()
  const { booking } = responseAppointmentDetails
  return { ...responseAppointmentDetails, booking: booking && { ...booking, dateTime }, ...parts }
}

beforeEach(() => jest.useFakeTimers({ now: new Date('2026-12-23T02:00:00.000Z') }))
afterEach(() => jest.useRealTimers())

test.each([
  ['30.9 seconds after its start', () => begunBefore(30_900), false],
  ['a second later', () => begunBefore(31_000), true],
  ['in its last moment', () => begunBefore(15 * MINUTE_MS - 1), true],
  ['at its end', () => begunBefore(15 * MINUTE_MS), false],
  ['before its start', () => begunBefore(-MINUTE_MS), false],
  ['once the vet has ended it', () => begunBefore(MINUTE_MS, { endedAt: new Date().toISOString() }), false],
  ['without a time', () => begunBefore(MINUTE_MS, { booking: null }), false],
  ['without a length', () => begunBefore(MINUTE_MS, { slot: null }), false],
])('an appointment %s', (_name, appointment, isOngoing) => {
  const animal = createMockAnimal({ appointments: [appointment()] })
  expect(getOngoingAppointmentsForAnimal(animal)).toHaveLength(isOngoing ? 1 : 0)
})

test('all that runs stands in the order of the pets, without those in a queue', () => {
  const appointments = [begunBefore(MINUTE_MS)]
  const quiet = createMockAnimal({ id: 1 })
  const queued = createMockAnimal({ id: 2, appointments, inQueue: { id: 9, queueStatus: {} as never } })
  const [bella, tom] = [createMockAnimal({ id: 3, appointments }), createMockAnimal({ id: 4, appointments })]
  const ongoing = getOngoingAppointments([quiet, queued, bella, tom])
  expect(ongoing?.ongoingAppointments.map(({ animal }) => animal.id)).toEqual([3, 4])
  expect(ongoing?.firstOngoingAnimal).toBe(bella)
  expect(getOngoingAppointments([quiet, queued])).toBeUndefined()
})
