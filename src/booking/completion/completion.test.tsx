import { act, fireEvent, screen, waitFor } from '@testing-library/react'
import i18n from '~/packages/localisation'
import { goBack } from '~/packages/navigation'
import { openRoutes, openScreens, plainScreens } from '~/packages/navigation/fixtures'
import { permissions } from '~/packages/platform/permissions'
import { createMockAnimal, fakeService } from '~/packages/service-access/fixtures'
import { setAnimal } from '~/src/services'
import { aSlot, createBookingStore } from '../booking-fixture'
import { clearSlotInfo, setSlot } from '../booking-slice'
import { CompletePetProfileScreen } from './complete-pet-profile-screen'
import { PreparationInstructionsScreen } from './preparation-instructions-screen'

const NOON = new Date(2026, 2, 12, 12)

const open = async (
  name: 'PreparationInstructionsScreen' | 'CompletePetProfile',
  { isIncomplete = true, slotInMinutes }: { isIncomplete?: boolean; slotInMinutes?: number } = {},
) => {
  fakeService({ '*': { data: createMockAnimal({ id: 7 }) } })
  const store = await createBookingStore()
  store.dispatch(setAnimal(createMockAnimal({ id: 7, name: 'Bella', isIncomplete })))
  const dateTime = new Date(NOON.getTime() + (slotInMinutes ?? 0) * 60_000).toISOString()
  store.dispatch(slotInMinutes === undefined ? clearSlotInfo() : setSlot(aSlot({ dateTime })))
  openScreens(
    [
      { name: 'PreparationInstructionsScreen', component: PreparationInstructionsScreen },
      { name: 'CompletePetProfile', component: CompletePetProfileScreen },
      ...plainScreens('SelectSlot', 'SetPermissions', 'TabNavigator', 'AnimalBreedScreen'),
    ],
    ['SelectSlot', name === 'CompletePetProfile' ? name : { name, params: { showBookingCompleteDialog: true } }],
    store,
  )
  await act(() => Promise.resolve())
}

const press = (testID: string) => fireEvent.click(screen.getByTestId(testID))
const expectRoutes = (...names: string[]) => waitFor(() => expect(openRoutes()).toEqual(names))

beforeAll(() => i18n.changeLanguage('en_GB'))
afterEach(() => {
  jest.useRealTimers()
  jest.restoreAllMocks()
})

test.each([
  ['the permissions of a call', 'denied', true, ['SelectSlot', 'PreparationInstructionsScreen', 'SetPermissions']],
  [
    'what is missing of the pet',
    'granted',
    true,
    ['SelectSlot', 'PreparationInstructionsScreen', 'CompletePetProfile'],
  ],
  ['the tabs, when nothing is missing', 'granted', false, ['TabNavigator']],
] as const)('the advice before a call leads to %s, and never back', async (_name, state, isIncomplete, routes) => {
  jest.spyOn(permissions, 'check').mockResolvedValue(state)
  await open('PreparationInstructionsScreen', { isIncomplete })
  act(() => goBack())
  expect(openRoutes()).toEqual(['SelectSlot', 'PreparationInstructionsScreen'])
  press('GotItButton')
  press('GotItButton')
  await expectRoutes(...routes)
})

test('a booked time is greeted for three seconds', async () => {
  jest.useFakeTimers({ doNotFake: ['queueMicrotask'] })
  await open('PreparationInstructionsScreen')
  act(() => jest.advanceTimersByTime(2900))
  expect(screen.getByTestId('TimeBookedDialog').textContent).toBe('You booked a time')
  act(() => jest.advanceTimersByTime(1000))
  expect(screen.queryByTestId('TimeBookedDialog')).toBeNull()
})

test.each([
  ['in half an hour', 30, 'Your call is in 30 minutes.'],
  ['in some hours', 180, 'Your call is in 3 hours.'],
  ['tomorrow', 24 * 60, undefined],
  ['whose time has passed', -5, undefined],
  ['from the queue', undefined, undefined],
])('an owner with a call %s can complete the pet’s profile before', async (_name, slotInMinutes, text) => {
  jest.useFakeTimers({ doNotFake: ['queueMicrotask'], now: NOON })
  await open('CompletePetProfile', { slotInMinutes })
  expect(screen.queryByTestId('RemainingConsultationTime')?.textContent).toBe(text)
  press('AddPetDetailsButton')
  expect(openRoutes()).toEqual(['SelectSlot', 'CompletePetProfile', 'AnimalBreedScreen'])
})
