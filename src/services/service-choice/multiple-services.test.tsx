import { fireEvent, screen, waitFor } from '@testing-library/react'
import i18n from '~/packages/localisation'
import { Confirm } from '~/packages/navigation'
import { openRoutes, openScreens, plainScreens } from '~/packages/navigation/fixtures'
import { fakeService, type Answers } from '~/packages/service-access/fixtures'
import { aPrice, aService, bella, createServicesStore, knownPets } from '../services-fixture'
import { MultipleServicesScreen } from './multiple-services-screen'
import { supportLinkOf } from './support-links'

beforeAll(() => i18n.changeLanguage('en_GB'))

const open = async (answers: Answers) => {
  const known: Answers = { ...knownPets, 'GET /api/v2/payments/price/lowest': aPrice({ amount: 0 }), ...answers }
  fakeService(known)
  openScreens(
    [
      { name: 'MultipleServices', component: MultipleServicesScreen },
      { name: 'Confirm', component: Confirm },
      ...plainScreens('ResumeJourneyScreen'),
    ],
    [{ name: 'MultipleServices', params: { services: [aService()], animal: bella } }],
    await createServicesStore(),
  )
  await waitFor(() => expect(screen.getByTestId('ServiceCard').textContent).toContain('Covered£0'))
  return known
}

test('a service that could not be booked can be pressed again, and leads to an unfinished journey', async () => {
  jest.spyOn(console, 'warn').mockImplementation()
  const answers = await open({ 'POST /api/v2/appointments': 422 })
  fireEvent.click(screen.getByTestId('ServiceCard'))
  fireEvent.click(await screen.findByTestId('ConfirmDialogButton'))

  answers['POST /api/v2/appointments'] = { data: { id: 40 } }
  answers['GET /api/v2/triage/appointment/40/journey'] = { payload: { checkpoints: [{ questionType: 'number' }] } }
  fireEvent.click(await screen.findByTestId('ServiceCard'))
  await waitFor(() => expect(openRoutes()).toEqual(['MultipleServices', 'ResumeJourneyScreen']))
})

test.each([
  [124, '/uk/app/support'],
  [1, '/sv/apps/support'],
  [undefined, '/sv/apps/support'],
])('owners in market %s read the support page %s', (countryId, path) => {
  expect(supportLinkOf(countryId)).toBe(`https://www.quilmar.example${path}`)
})
