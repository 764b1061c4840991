import { cleanup, fireEvent, screen, waitFor } from '@testing-library/react'
import type { Appointment } from '~/packages/constants'
import i18n from '~/packages/localisation'
import { openRoutes, openScreens, plainScreens } from '~/packages/navigation/fixtures'
import { permissions } from '~/packages/platform/permissions'
import { userToken } from '~/packages/service-access'
import { createMockAnimal, createServiceStore, fakeService, mockUser } from '~/packages/service-access/fixtures'
import { callSliceReducer, callSliceReducerPath } from '~/src/consultation'
import { contentCardsReducers } from '~/src/content-cards'
import { noteAskedForPermissions } from '~/src/identity'
import { partnerLookupReducers } from '~/src/lookup'
import { INITIAL_STATE, triageReducers } from '~/src/services'
import { HomeScreen } from './home-screen'

const upcomingAppointments = [{ id: 3, service: { key: 'none' } }] as Appointment[]
const bella = createMockAnimal({ id: 7, name: 'Bella', upcomingAppointments: [] })
const tom = createMockAnimal({
  id: 8,
  name: 'Tom',
  animalType: { id: 2, key: 'cat', name: 'Cat' },
  upcomingAppointments: [],
})

const never = new Promise(() => {})
const service = (title: string) => ({ ...INITIAL_STATE.service, id: 1, name: title })

const openHome = async (pets = [tom, bella]) => {
  await userToken.set('token')
  const requests = fakeService({
    'GET /api/v2/user': { data: mockUser.USER },
    'GET /api/v2/animals': { data: pets },
    'GET /api/v2/service': ({ url }: Request) =>
      url.includes(`animalTypeId=${tom.animalType.id}`) ? never : { data: [service('For dogs')] },
    '*': { data: [] },
  })
  const store = createServiceStore({
    ...triageReducers,
    ...contentCardsReducers,
    ...partnerLookupReducers,
    [callSliceReducerPath]: callSliceReducer,
  })
  openScreens(
    [{ name: 'TabNavigator', component: HomeScreen }, ...plainScreens('SetPermissions')],
    ['TabNavigator'],
    store,
  )
  return () => requests.filter(({ url }) => url.includes('/api/v2/animals?')).length
}

beforeAll(() => i18n.changeLanguage('en_GB'))
afterEach(() => {
  jest.restoreAllMocks()
  localStorage.clear()
})

test('what can be booked for one pet is never offered for another', async () => {
  jest.spyOn(permissions, 'check').mockResolvedValue('granted')
  const countPetRequests = await openHome()
  expect(await screen.findByText('For dogs')).toBeTruthy()
  expect(countPetRequests()).toBe(1)
  fireEvent.click(screen.getByRole('button', { name: 'Tom' }))
  await waitFor(() => expect(screen.queryByText('For dogs')).toBeNull())
  await waitFor(() => expect(countPetRequests()).toBe(2))
})

test('a chosen pet that has gone on another device gives way to one that is left', async () => {
  jest.spyOn(permissions, 'check').mockResolvedValue('granted')
  const pets = [tom, bella]
  await openHome(pets)
  await screen.findByText('For dogs')
  pets.shift()
  fireEvent.click(screen.getByRole('button', { name: 'Tom' }))
  await waitFor(() => expect(screen.queryByRole('button', { name: 'Tom' })).toBeNull())
  expect(await screen.findByText('For dogs')).toBeTruthy()
})

test('an owner with an appointment is led to the questions for the camera, and gets home who refuses', async () => {
  jest.spyOn(permissions, 'check').mockResolvedValue('denied')
  const booked = { ...bella, upcomingAppointments }
  await openHome([booked])
  await waitFor(() => expect(openRoutes()).toEqual(['SetPermissions']))

  noteAskedForPermissions()
  cleanup()
  await openHome([booked])
  expect(await screen.findByText('For dogs')).toBeTruthy()
  expect(openRoutes()).toEqual(['TabNavigator'])
})
