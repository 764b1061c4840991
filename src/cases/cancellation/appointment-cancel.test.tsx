import { act, fireEvent, screen, waitFor } from '@testing-library/react'
import i18n from '~/packages/localisation'
import { openRoutes, openScreens, plainScreens } from '~/packages/navigation/fixtures'
import { createServiceStore, fakeService, responseAppointmentDetails } from '~/packages/service-access/fixtures'
import { featureConfigurations } from '~/packages/theme'
import { AppointmentCancel } from './appointment-cancel'

const MINUTE_MS = 60_000
const DAY_MS = 24 * 60 * MINUTE_MS

const openBooking = (inMs: number) => {
  const bookingDateTime = new Date(Date.now() + inMs).toISOString()
  const Booking = () => <AppointmentCancel appointment={responseAppointmentDetails} bookingDateTime={bookingDateTime} />
  openScreens(
    [{ name: 'CaseAppointmentDetails', component: Booking }, ...plainScreens('TabNavigator', 'Alert', 'Confirm')],
    [{ name: 'CaseAppointmentDetails' }],
    createServiceStore(),
  )
}

const press = (testID: string) => fireEvent.click(screen.getByTestId(testID))
const isLocked = () => screen.getByTestId('AppointmentCancelButton').getAttribute('aria-disabled') === 'true'
const isAsked = () => screen.queryByTestId('CancellationReasonDialog') !== null

beforeAll(() => i18n.changeLanguage('en_GB'))
afterEach(() => {
  jest.useRealTimers()
  jest.restoreAllMocks()
})

test.each([
  ['cancelled', {}, ['TabNavigator', 'Alert']],
  [
    'cancelled before',
    Response.json({ errorCode: 'APPOINTMENT_IS_CANCELLED' }, { status: 409 }),
    ['TabNavigator', 'Alert'],
  ],
  ['refused', 422, ['CaseAppointmentDetails', 'Confirm']],
  ['not answered, which is told elsewhere', 500, ['CaseAppointmentDetails']],
])('a booking that is %s', async (_name, answer, routes) => {
  const requests = fakeService({ '*': answer })
  openBooking(DAY_MS)
  press('AppointmentCancelButton')
  press('CancellationReason-emergency')
  press('ConfirmApptCancelButton')
  await waitFor(() => expect(isAsked()).toBe(false))
  await waitFor(() => expect(openRoutes()).toEqual(routes))
  expect(await requests[0]?.json()).toEqual({ reason: 'emergency' })
})

test('who goes back from the question is asked for the reason again', () => {
  openBooking(DAY_MS)
  press('AppointmentCancelButton')
  press('CancellationReason-other')
  press('KeepAppointmentButton')
  expect(isAsked()).toBe(false)
  press('AppointmentCancelButton')
  expect(screen.getByTestId('CancellationReason-other')).toBeTruthy()
})

test('when it has become too late, the question closes and the button stays locked', () => {
  jest.useFakeTimers()
  openBooking(31 * MINUTE_MS)
  press('AppointmentCancelButton')
  act(() => jest.advanceTimersByTime(MINUTE_MS - 1))
  expect([isLocked(), isAsked()]).toEqual([false, true])
  act(() => jest.advanceTimersByTime(1))
  expect([isLocked(), isAsked()]).toEqual([true, false])
})

test.each([
  ['at the limit', 30, 30 * MINUTE_MS, true],
  ['eleven hours ahead, with a limit of twelve', 720, 11 * 60 * MINUTE_MS, true],
  ['in two months', 30, 60 * DAY_MS, false],
])('a booking %s', (_name, cancellationLimitMinutes, inMs, locked) => {
  jest.useFakeTimers()
  jest.replaceProperty(featureConfigurations, 'appointments', { queueEnabled: true, cancellationLimitMinutes })
  openBooking(inMs)
  act(() => jest.advanceTimersByTime(1000))
  expect(isLocked()).toBe(locked)
})
