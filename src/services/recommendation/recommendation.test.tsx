/*
 * Tests where a booking goes on and what the recommendation screen does when requests fail or
 * arrive late. The prepared answers can be replaced while a test runs, which lets one journey pass
 * from failure to success.
 */
import { act, screen, waitFor } from '@testing-library/react'
import i18n from '~/packages/localisation'
import { navigationRef, removeRoute } from '~/packages/navigation'
import { bookingStepFor } from '../booking-step-for'
import { expectRoutes, openJourney, press } from '../journey/journey-fixture'
import { aService } from '../services-fixture'
import { getService } from '../triage-slice'

beforeAll(() => i18n.changeLanguage('en_GB'))

const UPDATE = 'PUT /api/v2/appointments/40'
/**
 * The id is text here, while the loaded service and the update carry the number 3.
 */
const node = {
  type: 'recommendation',
  key: 'Talk to a vet',
  reference: 'r',
  recommendation: { serviceId: '3' },
} as const

// The third value says whether there is a queue. The same queueable service leads to the queue
// with it and to a time without it, whereas the prescription goes to its own screen in spite of a
// queue.
test.each([
  ['a time', { key: 'veterinary' }, true, 'SelectSlot'],
  ['the queue', { key: 'veterinary_technician', isQueueable: true }, true, 'ConnectWithOurVetTeamScreen'],
  ['a time where there is no queue', { key: 'veterinary_technician', isQueueable: true }, false, 'SelectSlot'],
  ['a prescription', { key: 'form_based_tick_prescription', isQueueable: true }, true, 'RequestPrescriptionScreen'],
])('the booking goes on with %s', (_name, service, hasQueue, next) => {
  expect(bookingStepFor(service, hasQueue)).toBe(next)
})

test('a recommended service is booked once it was loaded, and once the service knows of it', async () => {
  jest.spyOn(console, 'warn').mockImplementation()
  const { answers, store, sentTo } = await openJourney(
    { 'GET /api/v2/service/3': 404, [UPDATE]: 422 },
    { open: ['TabNavigator', { name: 'RecommendationScreen', params: node }] },
  )
  // The footer is missing while the screen loads. Its arrival may take longer than the second that
  // findBy queries wait by default.
  expect(screen.queryByTestId('RecommendationScreenFooter')).toBeNull()
  await screen.findByTestId('RecommendationScreenFooter', {}, { timeout: 5000 })
  answers['GET /api/v2/service/3'] = { data: aService({ id: 3 }) }
  await press('RecommendationScreenPrimaryButton')
  // The notice is a route on top of the recommendation, so it has to be removed before the next
  // press.
  const closeNotice = async () => {
    await expectRoutes('TabNavigator', 'RecommendationScreen', 'Confirm')
    act(() => removeRoute(navigationRef.getCurrentRoute()!.key))
  }
  await closeNotice()

  await press('RecommendationScreenPrimaryButton')
  await closeNotice()
  // A refused update must not leave the recommended service in the store.
  expect(getService(store.getState()).id).not.toBe(3)

  answers[UPDATE] = {}
  await press('RecommendationScreenPrimaryButton')
  await expectRoutes('TabNavigator', 'RecommendationScreen', 'SelectSlot')
  expect(getService(store.getState()).id).toBe(3)
  // There are two updates for three presses: the first press only brought a notice, as the service
  // had not been loaded before it.
  expect(await sentTo(UPDATE)).toEqual([{ serviceId: 3 }, { serviceId: 3 }])
})

test('a recommendation that was closed meanwhile leads nobody on', async () => {
  // Will hold the resolve function of the update, so that the test decides when the answer
  // arrives.
  let arrive = (_answer: unknown) => {}
  const { sentTo } = await openJourney(
    {
      'GET /api/v2/service/3': { data: aService({ id: 3 }) },
      [UPDATE]: new Promise(resolve => (arrive = resolve)),
    },
    { open: ['TabNavigator', { name: 'RecommendationScreen', params: node }] },
  )
  await screen.findByTestId('RecommendationScreenFooter', {}, { timeout: 5000 })
  await press('RecommendationScreenPrimaryButton')
  // The update must be under way before the screen is closed, or the late answer would not be
  // tested.
  await waitFor(async () => expect(await sentTo(UPDATE)).toHaveLength(1))
  await press('RecommendationScreenHeaderCloseIcon')
  arrive({})
  // Leaves time for an unwanted navigation to happen; an immediate check could pass too early.
  await act(() => new Promise(resolve => setTimeout(resolve, 50)))
  await expectRoutes('TabNavigator')
})
