import { fireEvent, screen, waitFor } from '@testing-library/react'
import i18n from '~/packages/localisation'
import { connectFeatures, navigate } from '~/packages/navigation'
import { openRoutes, openScreens, plainScreens } from '~/packages/navigation/fixtures'
import { createMockAnimal, createServiceStore, fakeService, mockUser } from '~/packages/service-access/fixtures'
import { userToken } from '~/packages/service-access'
import { PetHealthToolsRoutes } from '../pet-health-tools-routes'

const animalId = 7
const TRACKER = `/api/v2/animal-health/${animalId}/tools/weight_tracker`
const weighing = { createdAt: '2026-03-07T23:30:00Z', result: '12345', expiry_interval: 14 }

const openTracker = (
  params: { editMode?: boolean; goBackOnSave?: boolean; isOnboarding?: boolean },
  answers: Record<string, unknown> = {},
) => {
  const requests = fakeService({
    'GET /api/v2/user': { data: mockUser.USER },
    [`GET /api/v2/animals/${animalId}`]: { data: createMockAnimal({ id: animalId, name: 'Biscuit' }) },
    [`GET ${TRACKER}/results`]: [],
    [`POST ${TRACKER}`]: { result: '4000' },
    ...answers,
  })
  const name = params.isOnboarding ? 'AnimalWeightTrackerScreen' : 'HealthToolWeightTrackerScreen'
  const others = plainScreens('TabNavigator', 'Alert', 'Confirm', 'WelcomeScreen', 'AnimalMultipleParentsScreen')
  const tracker = { name, params: { animalId, ...params } } as const
  openScreens([...PetHealthToolsRoutes, ...others], ['TabNavigator', tracker], createServiceStore())
  return () => requests.filter(({ method }) => method === 'POST').length
}

const enter = async (weight: string) => {
  fireEvent.change(await screen.findByTestId('AnimalWeightInput'), { target: { value: weight } })
  await waitFor(() => expect(screen.getByTestId('AnimalWeightButton')).toHaveProperty('disabled', false))
  fireEvent.click(screen.getByTestId('AnimalWeightButton'))
}

beforeEach(async () => {
  connectFeatures({
    useStepAfterWeight: () => ({
      goOn: () => navigate('AnimalMultipleParentsScreen', { animalId }),
      petSuccessfullyAddedDialog: null,
    }),
  })
  jest.spyOn(console, 'warn').mockImplementation()
  jest.spyOn(console, 'error').mockImplementation()
  await userToken.set('secret')
  await i18n.changeLanguage('en_GB')
})
afterEach(() => jest.restoreAllMocks())

// An answer can be read once.
const refused = () => ({ [`POST ${TRACKER}`]: Response.json({ errorCode: 'VALIDATION_FAILED' }, { status: 422 }) })

test.each([
  ['a logged weight is confirmed', { editMode: true }, undefined, 'Alert'],
  ['a weight that a result asked for leads back to it', { goBackOnSave: true }, undefined, 'TabNavigator'],
  ['the wizard goes on', { isOnboarding: true }, undefined, 'AnimalMultipleParentsScreen'],
  ['a refused weight is told above the wizard’s next step', { isOnboarding: true }, refused, 'ParentsScreen Confirm'],
  ['a refused weight is told', { editMode: true }, refused, 'Confirm'],
  ['a refused weight leads nowhere', { goBackOnSave: true }, refused, 'Confirm'],
])('%s', async (_name, params, answers, route) => {
  const sent = openTracker(params, answers?.())
  await enter('4')
  await waitFor(() => expect(openRoutes()?.join(' ')).toMatch(RegExp(`${route}$`)))
  expect(sent()).toBe(1)
  if (answers) expect(screen.getByTestId('AnimalWeightInput')).toHaveProperty('value', '4')
})

const weighed = (result: string) => ({ createdAt: new Date().toISOString(), result })

test.each([
  ['had arrived isn’t logged twice', ['4000'], 1],
  ['was lost as well is sent again', [], 2],
  ['had arrived before another one is logged anew', ['5000', '4000'], 2],
])('a weight without an answer that %s', async (_name, newestFirst, times) => {
  const histories = [[], newestFirst.map(weighed), [weighed('4000')]]
  const answers = [0, { result: '4000' }]
  const sent = openTracker(
    { editMode: true },
    {
      [`GET ${TRACKER}/results`]: () => histories[2 - answers.length],
      [`POST ${TRACKER}`]: () => answers.shift(),
    },
  )
  await enter('4')
  await waitFor(() => expect(sent()).toBe(1))
  await waitFor(() => expect(screen.getByTestId('AnimalWeightButton').getAttribute('aria-busy')).not.toBe('true'))
  if (newestFirst.length > 0) expect(await screen.findByTestId('CartesianChart')).toBeTruthy() // nothing old stays
  fireEvent.click(screen.getByTestId('AnimalWeightButton'))
  await waitFor(() => expect(openRoutes()?.at(-1)).toBe('Alert'))
  expect(sent()).toBe(times)
})

test('a weight can be skipped in the wizard', async () => {
  const sent = openTracker({ isOnboarding: true })
  fireEvent.click(await screen.findByTestId('AnimalWeightButtonSkip'))
  await waitFor(() => expect(openRoutes()?.at(-1)).toBe('AnimalMultipleParentsScreen'))
  expect(sent()).toBe(0)
})

test('a pet weighs more than nothing', async () => {
  const sent = openTracker({ editMode: true })
  await enter('0')
  expect(await screen.findByRole('alert')).toBeTruthy()
  expect(sent()).toBe(0)
})

test('a pet that was weighed shows its last weight, of the day that was noted', async () => {
  openTracker({ editMode: true }, { [`GET ${TRACKER}/results`]: [weighing] })
  expect((await screen.findByTestId('AnimalWeightLastRecordedWeight')).textContent).toBe('12.35 kg')
  expect(screen.getByTestId('AnimalWeightLastUpdate').textContent).toMatch(/^Last update: 7\s+March\s+2026$/)
  expect(screen.getByTestId('AnimalWeightInfoText').textContent).toMatch(/after 2 weeks$/)
})

test('a pet and a history that cannot be loaded are loaded again, which keeps what was typed', async () => {
  const histories = [422, [weighing]]
  const pets = [422, { data: createMockAnimal({ id: animalId, name: 'Biscuit' }) }]
  const sent = openTracker(
    { editMode: true },
    { [`GET ${TRACKER}/results`]: () => histories.shift(), [`GET /api/v2/animals/${animalId}`]: () => pets.shift() },
  )
  const retry = await screen.findByTestId('WeightHistoryRetry')
  expect(screen.getByTestId('AnimalWeightTitle').textContent).toBe('Log weight')
  fireEvent.change(screen.getByTestId('AnimalWeightInput'), { target: { value: '4' } })
  fireEvent.click(retry)
  expect(await screen.findByTestId('CartesianChart')).toBeTruthy()
  expect(screen.getByTestId('AnimalWeightLastUpdate').textContent).toBe("Update Biscuit's weight")
  expect(screen.getByTestId('AnimalWeightInput')).toHaveProperty('value', '4')
  fireEvent.click(screen.getByTestId('AnimalWeightButton'))
  await waitFor(() => expect(sent()).toBe(1))
})
