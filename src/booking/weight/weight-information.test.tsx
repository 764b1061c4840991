import { fireEvent, screen, waitFor } from '@testing-library/react'
import i18n from '~/packages/localisation'
import { Confirm } from '~/packages/navigation'
import { openRoutes, openScreens, plainScreens } from '~/packages/navigation/fixtures'
import { createMockAnimal, fakeService, type Answers } from '~/packages/service-access/fixtures'
import { setAnimal, setAppointment } from '~/src/services'
import { createBookingStore } from '../booking-fixture'
import { WeightInformationScreen } from './weight-information-screen'

const open = async (appointment: { id: number; weightInGrams?: number }, special: Answers = {}) => {
  const answers: Answers = {
    '*': { data: createMockAnimal({ id: 7 }) },
    'GET /api/v2/appointments': { data: [] },
    ...special,
  }
  const requests = fakeService(answers)
  const store = await createBookingStore()
  store.dispatch(setAnimal(createMockAnimal({ id: 7, weightInGrams: 9000 })))
  store.dispatch(setAppointment(appointment))
  openScreens(
    [
      { name: 'WeightInformation', component: WeightInformationScreen },
      { name: 'Confirm', component: Confirm },
      ...plainScreens('SelectSlot'),
    ],
    ['WeightInformation'],
    store,
  )
  const field = await screen.findByTestId<HTMLInputElement>('AnimalWeightInput')
  const saved = () => requests.filter(({ method }) => method === 'PUT')
  return { answers, field, saved }
}

const type = (field: HTMLInputElement, value: string) => fireEvent.change(field, { target: { value } })
const button = () => screen.getByTestId('WeightInformationContinueButton')
const isLocked = () => button().getAttribute('aria-disabled') === 'true'

beforeAll(() => i18n.changeLanguage('en_GB'))
afterEach(() => jest.restoreAllMocks())

test('a weight is saved for the booking and for the pet, and leads to a time', async () => {
  const { field, saved } = await open({ id: 12 })
  expect(field.value).toBe('9.00')
  type(field, '1001')
  await waitFor(() => expect(isLocked()).toBe(true))
  type(field, '4,5')
  await waitFor(() => expect(isLocked()).toBe(false))
  fireEvent.click(button())
  fireEvent.click(button())
  await waitFor(() => expect(openRoutes()).toEqual(['WeightInformation', 'SelectSlot']))

  const [forBooking, forPet, ...others] = saved()
  expect(others).toEqual([])
  expect(new URL(forBooking!.url).pathname).toBe('/api/v2/appointments/12')
  expect(await forBooking!.json()).toEqual({ weightInGrams: 4500 })
  expect(forPet!.url).toMatch(/\/api\/v2\/animals\/7\?weightInGrams=4500$/)
})

test('a weight that could not be saved keeps the owner, who can try again', async () => {
  const { answers } = await open({ id: 12, weightInGrams: 4500 }, { 'PUT /api/v2/appointments/12': 422 })
  await waitFor(() => expect(isLocked()).toBe(false))
  fireEvent.click(button())
  fireEvent.click(await screen.findByTestId('ConfirmDialogButton'))
  await waitFor(() => expect(openRoutes()).toEqual(['WeightInformation']))
  answers['PUT /api/v2/appointments/12'] = {}
  fireEvent.click(button())
  await waitFor(() => expect(openRoutes()).toEqual(['WeightInformation', 'SelectSlot']))
})

test('who comes back finds the weight that was given for this booking', async () => {
  const { field } = await open({ id: 12, weightInGrams: 4500 })
  expect(field.value).toBe('4.50')
})
