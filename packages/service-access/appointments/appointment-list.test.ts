import { animalsApi } from '../animals/animals-api'
import { NO_ANSWER } from '../api/request-failures'
import { createServiceStore, fakeService } from '../fixtures'
import { selectAll } from './appointments-adapter'
import { appointmentsApi } from './appointments-api'

const at = (dateTime: string) => ({ booking: { id: 1, dateTime } })
const queued = { id: 3, booking: null }
const booked = { id: 1, ...at('2025-04-02T10:00:00Z'), events: ['journal', 'journalComment'], journal: { id: 50 } }
const earlier = { id: 9, ...at('2025-04-01T10:00:00Z') }

const LIST = 'GET /api/v2/appointments'
const { getAppointments, putAppointmentCancel, leaveQueue, putMarkJournalAsRead } = appointmentsApi.endpoints

/** The owner's list is on the screen. */
const openList = async () => {
  const answers: Record<string, unknown> = { [LIST]: { data: [earlier, booked, queued], cursor: 'next' } }
  const requests = fakeService(answers)
  const store = createServiceStore()
  await store.dispatch(getAppointments.initiate({ perPage: 10 }))
  const list = () => selectAll(getAppointments.select({ perPage: 10 })(store.getState() as never).data!)
  return {
    answers,
    dispatch: store.dispatch,
    ids: () => list().map(({ id }) => id),
    eventsOf: (wanted: number) => list().find(({ id }) => id === wanted)?.events,
    sent: () => requests.map(({ method, url }) => `${method} ${url.split('/api/v2/')[1]}`),
  }
}

const settled = () => new Promise(resolve => setTimeout(resolve))

afterEach(() => jest.restoreAllMocks())

test('those without a time come first, then the latest; another page joins them', async () => {
  const { answers, dispatch, ids, eventsOf } = await openList()
  expect(ids()).toEqual([3, 1, 9])

  const sameTimeAsEarlier = { ...earlier, id: 10 }
  answers[LIST] = { data: [{ ...booked, events: [] }, sameTimeAsEarlier, { ...queued, id: 4 }] }
  await dispatch(getAppointments.initiate({ cursor: 'next', perPage: 10 }))
  expect(ids()).toEqual([4, 3, 1, 10, 9])
  expect(eventsOf(1)).toEqual([])
})

const cancelledBefore = Response.json({ errorCode: 'APPOINTMENT_IS_CANCELLED' }, { status: 409 })

test.each([
  ['leaves the list, and what moved up is loaded', {}, [3, 9]],
  ['does so too when somebody cancelled it before', cancelledBefore, [3, 9]],
  ['stays when the service fails', 500, [3, 1, 9]],
])('a cancelled appointment %s', async (_name, answer, left) => {
  const { answers, dispatch, ids, sent } = await openList()
  answers['GET /api/v2/animals'] = { data: [] }
  await dispatch(animalsApi.endpoints.getAnimalList.initiate())
  Object.assign(answers, { 'PUT /api/v2/appointments/1/cancel': answer, [LIST]: { data: [queued, earlier] } })
  await dispatch(putAppointmentCancel.initiate({ appointmentId: 1, reason: 'other' }))
  await settled()
  expect(ids()).toEqual(left)
  expect(sent().includes('GET appointments?perPage=3')).toBe(left.length < 3)
  expect(sent().filter(request => request.startsWith('GET animals'))).toHaveLength(2)
})

test('who leaves the queue leaves the list', async () => {
  const { answers, dispatch, ids } = await openList()
  answers[LIST] = { data: [booked, earlier] }
  await dispatch(leaveQueue.initiate(3))
  await settled()
  expect(ids()).toEqual([1, 9])
})

const hangs = new Promise(() => {})

test.each([
  ['whose answer got lost is made again', [0, cancelledBefore], 0, { status: 409 }],
  ['that hangs is made again', [hangs, cancelledBefore], 4000, { status: 409 }],
  ['that nobody answers is given up', [0, hangs, hangs], 24_000, NO_ANSWER],
])('a request to leave the queue %s', async (_name, tries, ms, error) => {
  const { answers, dispatch, sent } = await openList()
  const left = [...tries]
  answers['DELETE /api/v2/queues/appointments/3'] = () => left.shift()
  jest.useFakeTimers()
  const leaving = dispatch(leaveQueue.initiate(3))
  await jest.advanceTimersByTimeAsync(ms)
  jest.useRealTimers()
  expect((await leaving).error).toMatchObject(error)
  expect(sent().filter(request => request === 'DELETE queues/appointments/3')).toHaveLength(tries.length)
})

test('a journal is news until the service knows that it was read', async () => {
  const { answers, dispatch, eventsOf } = await openList()
  answers['PUT /api/v2/journals/50/read'] = 500
  await dispatch(putMarkJournalAsRead.initiate(50))
  expect(eventsOf(1)).toEqual(['journal', 'journalComment'])

  answers['PUT /api/v2/journals/50/read'] = {}
  answers[LIST] = 500 // nothing has to be loaded for it
  await dispatch(putMarkJournalAsRead.initiate(50))
  expect(eventsOf(1)).toEqual(['journalComment'])
})
