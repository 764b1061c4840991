import type { Appointment } from '~/packages/constants'
import { responseAppointmentDetails } from '~/packages/service-access/fixtures'
import { featureConfigurations } from '~/packages/theme'
import { makeScreenSetup } from './make-screen-setup'

const { booking, service } = responseAppointmentDetails
const tickPrescription = { ...service, key: 'form_based_tick_prescription' }

afterEach(() => jest.restoreAllMocks())

test.each<[string, Partial<Appointment>, boolean, string]>([
  ['a booked time', { booking }, true, 'booked'],
  ['a prescription service with a time', { booking, service: tickPrescription }, true, 'booked'],
  ['a booked time after the queue', { booking, isQueuedAppointment: true }, true, 'booked'],
  [
    'a prescription that was asked for',
    { service: tickPrescription, isQueuedAppointment: true },
    false,
    'tickSubmission',
  ],
  ['a place in the queue', { isQueuedAppointment: true }, true, 'queued'],
  ['a place in the queue of an edition without one', { isQueuedAppointment: true }, false, 'unknown'],
  ['neither', {}, true, 'unknown'],
])('%s', (_name, parts, queueEnabled, type) => {
  jest.replaceProperty(featureConfigurations, 'appointments', { queueEnabled, cancellationLimitMinutes: 30 })
  expect(makeScreenSetup({ ...responseAppointmentDetails, booking: null, ...parts }).type).toBe(type)
})
