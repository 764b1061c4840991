/*
 * Tests the screen of a case from the service's answers through to the routes that are open. The
 * helper open turns a few givens into answers, builds a store and opens the screen for case 5. The
 * tests then press something, or leave, change an answer and come back, to see what the screen
 * makes of the news. The other screens are plain ones, so openRoutes tells where the user was led.
 */
import { act, cleanup, fireEvent, screen, waitFor } from '@testing-library/react'
import type { Appointment } from '~/packages/constants'
import i18n from '~/packages/localisation'
import { createFoundationalChain, goBack, navigate } from '~/packages/navigation'
import { openRoutes, openScreens, plainScreens } from '~/packages/navigation/fixtures'
import { createServiceStore, fakeService, responseAppointmentDetails } from '~/packages/service-access/fixtures'
import { contentCardsReducers } from '~/src/content-cards'
import { triageReducers } from '~/src/services'
import type { CaseEvent } from '../case'
import { aCase, anEvent } from '../case-fixture'
import { casesApi } from '../cases-api'
import { CaseDetailsChain } from '../chains/case-details-chain'
import { checkinFlowReducer } from '../checkin/checkin-flow-slice'
import { casesReducers } from '../seen-case-events-slice'
import { CaseDetails } from './case-details-screen'

/**
 * What is left out matters too: without an appointment the service answers 404 for number 217,
 * while an empty object gives the usual details.
 */
interface Given {
  latestReviewableAppointment?: number
  events?: CaseEvent[]
  appointment?: Partial<Appointment>
  checkins?: { caseId: number }[]
  /**
   * The case itself then answers 404, whatever events are given.
   */
  hasGone?: boolean
}

const open = ({ events = [], appointment, checkins = [], latestReviewableAppointment, hasGone }: Given) => {
  // Keyed by method and path, with '*' for the other requests. The object is returned as well, so
  // that a test can change an answer between two visits.
  const answers: Record<string, unknown> = {
    'GET /api/v2/animal-cases/5': hasGone ? 404 : { data: aCase({ events, latestReviewableAppointment }) },
    'GET /api/v2/animal-cases/check-ins': { data: checkins },
    'GET /api/v2/appointments/217': appointment ? { data: { ...responseAppointmentDetails, ...appointment } } : 404,
    'GET /api/v2/appointments/217/show-post-consultation': {
      data: { shouldShowRatingModal: true, animal: { animalType: { name: 'Dog' } }, service: { name: 'Vet' } },
    },
    '*': { data: [] },
  }
  const requests = fakeService(answers)
  const store = createServiceStore({
    ...casesReducers,
    ...contentCardsReducers,
    ...triageReducers,
    checkinFlow: checkinFlowReducer,
  })
  // The screen asks its chain where a pressed event leads, so it needs params that a chain has
  // made.
  const { params } = createFoundationalChain(CaseDetailsChain({ type: 'animal-case', caseId: 5 }))
  openScreens(
    [
      { name: 'CaseDetails', component: CaseDetails },
      ...plainScreens('TabNavigator', 'CaseAppointmentDetails', 'CaseDescriptionAndMedia', 'BottomSheet', 'Alert'),
    ],
    [{ name: 'CaseDetails', params: { ...params, caseId: 5 } }],
    store,
  )
  return { answers, requests, store }
}

beforeAll(() => i18n.changeLanguage('en_GB'))
afterEach(() => jest.restoreAllMocks())

test('a case tells day by day what happened, in the service’s order', async () => {
  // A time without a zone is read as local time, so noon on 12 March falls on that day wherever
  // the test runs.
  const at = (time: string) => ({ createdAt: `2026-03-${time}` }) // in the time zone that the test runs in
  // Six events make five entries, as the screen doesn't know the type 'invented_later' and leaves
  // it out. The last event is of 12 March again and must join that day's group instead of opening
  // a second one after 10 March.
  open({
    events: [
      anEvent(1, 'triage', at('12T12:00')),
      anEvent(2, 'journal_comment', {
        ...at('12T12:00'),
        action: 'new',
        morphModel: { user: { displayName: 'Amara Okafor' } },
      }),
      anEvent(3, 'invented_later'),
      anEvent(4, 'appointment', { ...at('10T12:00'), action: 'upcoming_appointment', eventableId: 217 }),
      anEvent(5, 'clinic_referral', at('10T12:00')),
      anEvent(6, 'appointment_media', at('12T11:00')),
    ],
  })
  const timeline = await screen.findByTestId('CaseDetails')
  expect(timeline.textContent).toBe(
    [
      '12 March 2026',
      'Additional description and mediaInformation provided to us',
      'Additional noteFrom Amara OkaforNew',
      'Case description & mediaInformation provided to us',
      '10 March 2026',
      'AppointmentBooking detailsUpcoming',
      'Clinic referralDetails',
    ].join(''),
  )
  fireEvent.click(screen.getByTestId('clinic_referral'))
  // The referral opens nothing. The pause gives a navigation the chance to happen before the
  // routes are read.
  await act(() => Promise.resolve())
  expect(openRoutes()).toEqual(['CaseDetails'])
  // The route comes from an awaited chain, so it isn't open yet when the click returns.
  fireEvent.click(screen.getByTestId('appointment'))
  await waitFor(() => expect(openRoutes()).toEqual(['CaseDetails', 'CaseAppointmentDetails']))
})

/**
 * The two kinds of event point to appointment 217 in different places: this one by eventableId,
 * the queue's by its morphModel.
 */
const booked = [anEvent(1, 'appointment', { eventableId: 217 })]
const queued = [anEvent(1, 'appointment_queue', { morphModel: { appointmentId: 217 } })]
/**
 * Not booked, and second in the queue. One row below sets queueStatus to null, which turns it into
 * a queue that was left.
 */
const waiting: Partial<Appointment> = {
  booking: null,
  isQueuedAppointment: true,
  queueStatus: {
    unit: 'minutes',
    estimatedWaitingTime: 10,
    estimatedWaitingTimeRange: { min: 5, max: 15 },
    placementInQueue: 2,
  },
}
/**
 * With this service the same place in the queue offers CancelSubmissionButton instead of
 * LeaveQueueButton.
 */
const prescription = { ...responseAppointmentDetails.service, key: 'form_based_tick_prescription' } as const

// Each row holds a name, the givens and the buttons expected. Check-ins count only for the case on
// display: those of cases 4 and 5 bring up CheckinButton, that of case 4 alone doesn't.
test.each<[string, Given, string[]]>([
  ['a place in the queue', { events: queued, appointment: waiting }, ['LeaveQueueButton']],
  [
    'a prescription that was asked for',
    { events: queued, appointment: { ...waiting, service: prescription } },
    ['CancelSubmissionButton'],
  ],
  ['a consultation to come', { events: booked, appointment: {} }, ['AppointmentCancelButton']],
  ['a consultation that has ended', { events: booked, appointment: { endedAt: '2026-03-12' } }, ['BookFollowUp']],
  [
    'a queue that was left, and a check-in',
    { events: queued, appointment: { ...waiting, queueStatus: null }, checkins: [{ caseId: 4 }, { caseId: 5 }] },
    ['CheckinButton', 'BookFollowUp'],
  ],
  [
    'an appointment that can’t be loaded, and another case’s check-in',
    { events: booked, checkins: [{ caseId: 4 }] },
    ['BookFollowUp'],
  ],
  ['no appointment', {}, ['BookFollowUp']],
])('the next step for %s', async (_name, given, buttons) => {
  open(given)
  // getByTestId throws while a button is missing, which makes waitFor try again until all of them
  // are there.
  await waitFor(() => buttons.forEach(button => screen.getByTestId(button)))
  const all = ['LeaveQueueButton', 'CancelSubmissionButton', 'AppointmentCancelButton', 'CheckinButton', 'BookFollowUp']
  // Comparing with the full list also catches a button too many. The filter keeps the order of
  // that list, so the rows must name their buttons in the same order.
  expect(all.filter(button => screen.queryByTestId(button))).toEqual(buttons)
})

test('who comes back to a waiting case learns that a vet has taken it on', async () => {
  const { answers } = open({ events: queued, appointment: waiting })
  await screen.findByTestId('LeaveQueueButton')
  act(() => navigate('CaseAppointmentDetails', { appointmentId: 217 }))
  // Both answers change while another screen covers the case, so the news can only come from a
  // request made after that.
  answers['GET /api/v2/animal-cases/5'] = { data: aCase({ events: booked }) }
  answers['GET /api/v2/appointments/217'] = { data: { ...responseAppointmentDetails, endedAt: '2026-03-12' } }
  act(() => goBack())
  expect(await screen.findByTestId('BookFollowUp')).toBeTruthy()
  expect(screen.queryByTestId('LeaveQueueButton')).toBeNull()
})

test('who returns to a case that was cancelled elsewhere is told so, and led back to what there is', async () => {
  const { answers } = open({ events: booked, appointment: {} })
  await screen.findByTestId('AppointmentCancelButton')
  act(() => navigate('CaseAppointmentDetails', { appointmentId: 217 }))
  // The case loaded well the first time, so the screen still holds its data when the 404 arrives.
  answers['GET /api/v2/animal-cases/5'] = 404
  act(() => goBack())
  // The case has left the stack, so closing the alert leads to the tabs and not back to a case
  // that no longer exists.
  await waitFor(() => expect(openRoutes()).toEqual(['TabNavigator', 'Alert']))
})

test('the list that still has a case that has gone is asked for anew', async () => {
  const { requests, store } = open({ hasGone: true })
  // Two requests for the list are expected: this one, and the repeat that the missing case sets
  // off.
  void store.dispatch(casesApi.endpoints.getCases.initiate({}))
  // The path is compared whole and without its query, so the request for case 5 itself isn't
  // counted.
  const lists = () => requests.filter(({ url }) => new URL(url).pathname === '/api/v2/animal-cases')
  await waitFor(() => expect(lists()).toHaveLength(2))
})

test('a case asks once how the consultation was, also if the owner doesn’t say', async () => {
  open({ latestReviewableAppointment: 217 })
  await waitFor(() => expect(openRoutes()).toEqual(['CaseDetails', 'BottomSheet']))
  cleanup()
  // This open builds a new store, and the question still must not come back, so the memory of it
  // has to outlast the first store.
  open({ latestReviewableAppointment: 217 })
  await screen.findByTestId('BookFollowUp')
  // A sheet that stays away can't be waited for, so the test allows it 50 ms to appear before it
  // reads the routes.
  await act(() => new Promise(resolve => setTimeout(resolve, 50)))
  expect(openRoutes()).toEqual(['CaseDetails'])
})
