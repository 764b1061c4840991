import { fireEvent, screen, waitFor } from '@testing-library/react'
import type { Appointment } from '~/packages/constants'
import i18n from '~/packages/localisation'
import { openRoutes, openScreens, plainScreens } from '~/packages/navigation/fixtures'
import { createServiceStore, fakeService, responseAppointmentDetails } from '~/packages/service-access/fixtures'
import { AppointmentDetailsScreen } from './appointment-details-screen'

const queueStatus = {
  unit: 'minutes',
  estimatedWaitingTime: 10,
  estimatedWaitingTimeRange: { min: 5, max: 15 },
  placementInQueue: 2,
} as const

const queued: Partial<Appointment> = { booking: null, isQueuedAppointment: true, queueStatus }
const asked: Partial<Appointment> = {
  ...queued,
  service: { ...responseAppointmentDetails.service, key: 'form_based_tick_prescription' },
}

const LEAVE = 'DELETE /api/v2/queues/appointments/217'

const openAppointment = (parts: Partial<Appointment> | number, answers: Record<string, unknown> = {}) => {
  const appointment = typeof parts === 'number' ? parts : { data: { ...responseAppointmentDetails, ...parts } }
  const all: Record<string, unknown> = { 'GET /api/v2/appointments/217': appointment, '*': { data: {} }, ...answers }
  fakeService(all)
  openScreens(
    [
      { name: 'CaseAppointmentDetails', component: AppointmentDetailsScreen },
      ...plainScreens('TabNavigator', 'Alert', 'Confirm'),
    ],
    [{ name: 'CaseAppointmentDetails', params: { appointmentId: 217 } }],
    createServiceStore(),
  )
  return all
}

beforeAll(() => i18n.changeLanguage('en_GB'))
afterEach(() => jest.restoreAllMocks())

test.each<[string, Partial<Appointment> | number, string, boolean]>([
  ['still to come can be cancelled', {}, 'CaseAppointment', true],
  ['that was ended early can not', { endedAt: '2025-04-02T10:00:00Z' }, 'CaseAppointment', false],
  ['that can not be loaded says so', 404, 'ErrorMessage', false],
  ['neither booked nor queued says so', { booking: null }, 'ErrorMessage', false],
])('an appointment %s', async (_name, parts, shown, mayBeCancelled) => {
  openAppointment(parts)
  expect(await screen.findByTestId(shown)).toBeTruthy()
  expect(screen.queryByTestId('AppointmentCancelButton') !== null).toBe(mayBeCancelled)
})

const takenOn = { ...responseAppointmentDetails, queueStatus: null, caseId: 5 }
const leftBefore = Response.json({ errorCode: 'APPOINTMENT_IS_CANCELLED' }, { status: 409 })

test.each([
  ['leaves the queue', queued, {}, ['TabNavigator', 'Alert']],
  ['had left the queue before', queued, leftBefore, ['TabNavigator', 'Alert']],
  ['is refused and can try again', queued, 422, ['CaseAppointmentDetails', 'Confirm']],
  ['withdraws a request', asked, {}, ['TabNavigator']],
])('who %s', async (_name, parts, answer, routes) => {
  openAppointment(parts, { [LEAVE]: answer })
  const [button, confirm] =
    parts === asked ? ['CancelSubmissionButton', 'CancelSubmissionButtonDialog'] : ['LeaveQueueButton', 'Button']
  fireEvent.click(await screen.findByTestId(button))
  fireEvent.click(screen.getByTestId(confirm))
  await waitFor(() => expect(openRoutes()).toEqual(routes))
  expect(screen.queryByTestId('LeaveQueueDialog') !== null).toBe(answer === 422)
})

test('whom a vet has taken on meanwhile sees that, not a failure', async () => {
  const answers = openAppointment(queued, { [LEAVE]: 404, 'GET /api/v2/animal-cases/5': 404 })
  fireEvent.click(await screen.findByTestId('LeaveQueueButton'))
  answers['GET /api/v2/appointments/217'] = { data: takenOn }
  fireEvent.click(screen.getByTestId('Button'))
  expect(await screen.findByTestId('CaseAppointment')).toBeTruthy()
  expect(openRoutes()).toEqual(['CaseAppointmentDetails'])
})

test('who opens an appointment that was cancelled elsewhere is told so, and led back', async () => {
  openAppointment({ status: 'cancelled' })
  await waitFor(() => expect(openRoutes()).toEqual(['TabNavigator', 'Alert']))
})

test('who left the queue though the answer got lost has left it', async () => {
  let tries = 0
  openAppointment(queued, {
    [LEAVE]: () => (tries++ ? leftBefore.clone() : Promise.reject(new TypeError('Failed to fetch'))),
  })
  fireEvent.click(await screen.findByTestId('LeaveQueueButton'))
  fireEvent.click(screen.getByTestId('Button'))
  await waitFor(() => expect(openRoutes()).toEqual(['TabNavigator', 'Alert']))
})
