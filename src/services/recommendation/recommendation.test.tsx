import { act, screen } from '@testing-library/react'
import i18n from '~/packages/localisation'
import { goBack } from '~/packages/navigation'
import { bookingStepFor } from '../booking-step-for'
import { expectRoutes, openJourney, press } from '../journey/journey-fixture'
import { aService } from '../services-fixture'
import { getService } from '../triage-slice'

beforeAll(() => i18n.changeLanguage('en_GB'))

test.each([
  ['a time', { key: 'veterinary' }, true, 'SelectSlot'],
  ['the queue', { key: 'veterinary_technician', isQueueable: true }, true, 'ConnectWithOurVetTeamScreen'],
  ['a time where there is no queue', { key: 'veterinary_technician', isQueueable: true }, false, 'SelectSlot'],
  ['a prescription', { key: 'form_based_tick_prescription', isQueueable: true }, true, 'RequestPrescriptionScreen'],
])('the booking goes on with %s', (_name, service, hasQueue, next) => {
  expect(bookingStepFor(service, hasQueue)).toBe(next)
})

test('a recommended service that could not be loaded is asked for again, and then booked', async () => {
  jest.spyOn(console, 'warn').mockImplementation()
  const node = {
    type: 'recommendation',
    key: 'Talk to a vet',
    reference: 'r',
    recommendation: { serviceId: '3' },
  } as const
  const { answers, store, sentTo } = await openJourney(
    { 'GET /api/v2/service/3': 404, 'PUT /api/v2/appointments/40': {} },
    { open: ['TabNavigator', { name: 'RecommendationScreen', params: node }] },
  )
  expect(screen.queryByTestId('RecommendationScreenFooter')).toBeNull()
  await screen.findByTestId('RecommendationScreenFooter', {}, { timeout: 5000 })
  answers['GET /api/v2/service/3'] = { data: aService({ id: 3 }) }
  await press('RecommendationScreenPrimaryButton')
  await expectRoutes('TabNavigator', 'RecommendationScreen', 'Alert')

  act(() => goBack()) // the notice closes
  await press('RecommendationScreenPrimaryButton')
  await expectRoutes('TabNavigator', 'RecommendationScreen', 'SelectSlot')
  expect(getService(store.getState()).id).toBe(3)
  expect(await sentTo('PUT /api/v2/appointments/40')).toEqual([{ serviceId: 3 }])
})
