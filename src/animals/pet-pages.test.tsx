import { act, fireEvent, screen, waitFor } from '@testing-library/react'
import { configureStore } from '@reduxjs/toolkit'
import i18n from '~/packages/localisation'
import { openRoutes, openScreens, plainScreens } from '~/packages/navigation/fixtures'
import {
  animalsApiMiddleware,
  animalsApiReducers,
  quilmarApiMiddleware,
  quilmarApiReducer,
  useCountryReducers,
  userMiddleware,
  userReducer,
} from '~/packages/service-access'
import { createMockAnimal, fakeService, mockUser } from '~/packages/service-access/fixtures'
import { AnimalHealthAssessmentsSection, pendingHealthAssessmentReducer } from '~/src/pet-health-tools'
import { InsureAnimalScreen } from './insurance/insure-animal-screen'
import { MyAnimalsScreen } from './list/my-animals-screen'
import { AnimalOverviewScreen } from './profile/animal-overview-screen'

const bella = createMockAnimal({ id: 7, name: 'Bella' })

const createStore = () =>
  configureStore({
    reducer: {
      ...animalsApiReducers,
      ...quilmarApiReducer,
      ...userReducer,
      ...useCountryReducers,
      ...pendingHealthAssessmentReducer,
    },
    middleware: getDefault =>
      getDefault({ serializableCheck: false, immutableCheck: false }).concat([
        ...new Set([...animalsApiMiddleware, ...userMiddleware, quilmarApiMiddleware]),
      ]),
  })

beforeAll(() => i18n.changeLanguage('en_GB'))

test('pets that could not be loaded are asked for again, not called none', async () => {
  const answers: Record<string, unknown> = { 'GET /api/v2/animals': 422 }
  fakeService(answers)
  openScreens([{ name: 'TabNavigator', component: MyAnimalsScreen }], ['TabNavigator'], createStore())
  const retry = await screen.findByTestId('AnimalListRetry')
  answers['GET /api/v2/animals'] = { data: [bella] }
  fireEvent.click(retry)
  expect(await screen.findByText('Bella')).toBeTruthy()
})

test('who shares a pet can read its profile and leave it, but change nothing', async () => {
  const shared = { data: { isShared: true, isSharedBy: { id: 1, name: 'Tom' }, isSharedWith: [] } }
  const requests = fakeService({
    'GET /api/v2/animals/7': { data: { ...bella, shared, isAuthenticatedUserAnimalOwner: false } },
    'GET /api/v2/user': { data: mockUser.USER },
    '*': { data: [] },
  })
  openScreens(
    [{ name: 'AnimalOverviewScreen', component: AnimalOverviewScreen }, ...plainScreens('TabNavigator')],
    [{ name: 'AnimalOverviewScreen', params: { animalId: 7 } }],
    createStore(),
  )
  for (const section of ['EditBasicInformationHeader', 'EditInsurance'])
    expect((await screen.findByTestId(section)).getAttribute('role')).not.toBe('button')
  expect(screen.queryByTestId('DeleteAnimalButton')).toBeNull()
  expect(screen.getByText(/managed by Tom/)).toBeTruthy()

  fireEvent.click(screen.getByTestId('DeleteAnimalSharedButton'))
  fireEvent.click(screen.getByTestId('DeleteSharedAnimalDialogButton'))
  await waitFor(() => expect(openRoutes()).toEqual(['TabNavigator']))
  const left = requests.find(({ method }) => method === 'DELETE')
  expect(new URL(left!.url).pathname).toBe(`/api/v2/animals/7/shared/${mockUser.USER.id}`)
})

test('a profile stays while health checks that failed are asked for again', async () => {
  await AnimalHealthAssessmentsSection.fetch()
  const requests = fakeService({
    'GET /api/v2/animals/7': { data: bella },
    'GET /api/v2/user': { data: mockUser.USER },
    'GET /api/v2/animal-health/7/tools': 422,
    '*': { data: [] },
  })
  openScreens(
    [{ name: 'AnimalOverviewScreen', component: AnimalOverviewScreen }],
    [{ name: 'AnimalOverviewScreen', params: { animalId: 7 } }],
    createStore(),
  )
  const cases = await screen.findByTestId('CaseInformation')
  await waitFor(() => expect(requests.filter(({ url }) => url.endsWith('/7/tools'))).toHaveLength(2))
  await act(() => new Promise(resolve => setTimeout(resolve, 50)))
  expect(cases.isConnected).toBe(true)
})

test('a pet that was deleted, though nobody heard of it, can be left', async () => {
  const answers: Record<string, unknown> = {
    'GET /api/v2/animals/7': { data: bella },
    'GET /api/v2/user': { data: mockUser.USER },
    'DELETE /api/v2/animals/7': 0,
    '*': { data: [] },
  }
  const requests = fakeService(answers)
  openScreens(
    [{ name: 'AnimalOverviewScreen', component: AnimalOverviewScreen }, ...plainScreens('TabNavigator')],
    [{ name: 'AnimalOverviewScreen', params: { animalId: 7 } }],
    createStore(),
  )
  const remove = async () => {
    fireEvent.click(await screen.findByTestId('DeleteAnimalButton'))
    fireEvent.click(await screen.findByTestId('DeleteAnimalDialogButton'))
    await waitFor(() => expect(screen.queryByTestId('DeleteAnimalDialogButton')).toBeNull())
  }
  await remove()
  expect(openRoutes()).toContain('AnimalOverviewScreen')
  Object.assign(answers, { 'GET /api/v2/animals/7': 403, 'DELETE /api/v2/animals/7': 403 })
  await remove()
  await waitFor(() => expect(openRoutes()).toEqual(['TabNavigator']))
  expect(requests.filter(({ method }) => method === 'DELETE')).toHaveLength(2)
})

test('a new pet that is not insured gets on, also when the service refuses to note that', async () => {
  const requests = fakeService({
    'GET /api/v2/animals/7': { data: bella },
    'POST /api/v2/partners/remove-insurance': 422,
  })
  openScreens(
    [{ name: 'InsureAnimalScreen', component: InsureAnimalScreen }, ...plainScreens('AnimalCreatedScreen')],
    [{ name: 'InsureAnimalScreen', params: { animalId: 7, isNewAnimal: true } }],
    createStore(),
  )
  const no = await screen.findByTestId('noButton')
  fireEvent.click(no)
  fireEvent.click(no)
  await waitFor(() => expect(openRoutes()).toEqual(['InsureAnimalScreen', 'AnimalCreatedScreen']))
  expect(requests.filter(({ method }) => method === 'POST')).toHaveLength(1)
})
