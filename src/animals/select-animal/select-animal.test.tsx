import { configureStore } from '@reduxjs/toolkit'
import { fireEvent, render, screen, waitFor } from '@testing-library/react'
import { NavigationContainer } from '@react-navigation/native'
import { Provider } from 'react-redux'
import i18n from '~/packages/localisation'
import { Stack } from '~/packages/navigation'
import {
  animalsApiMiddleware,
  animalsApiReducers,
  PET_SELECTOR_CONTROLLER,
  useCountryReducers,
  userMiddleware,
  userReducer,
} from '~/packages/service-access'
import { createMockAnimal, fakeService, mockUser, type Answers } from '~/packages/service-access/fixtures'
import { PhoneScreen } from '~/packages/ui-kit/fixtures'
import { getAnimal, setAnimal, triageReducers } from '~/src/services'
import { SelectAnimalBottomSheet } from './select-animal-bottom-sheet'

beforeAll(() => i18n.changeLanguage('en_GB'))

const rex = createMockAnimal({ id: 1, name: 'Rex' })
const clover = createMockAnimal({ id: 2, name: 'Clover', animalType: { id: 3, key: 'rabbit', name: 'Rabbit' } })
const bella = createMockAnimal({ id: 3, name: 'Bella', insuranceCompany: { id: 4, name: 'Harbour' } })

const offers = (request: Request) => ({
  data: new URL(request.url).searchParams.get('animalTypeId') === '3' ? [] : [{ id: 1, key: 'veterinary' }],
})

const openSheet = (answers: Answers = {}, params = {}) => {
  const known: Answers = {
    'GET /api/v2/user': { data: mockUser.USER },
    'GET /api/v2/animals': { data: [rex, clover, bella] },
    'GET /api/v2/service': offers,
    ...answers,
  }
  fakeService(known)
  const store = configureStore({
    reducer: { ...userReducer, ...animalsApiReducers, ...useCountryReducers, ...triageReducers },
    middleware: getDefault =>
      getDefault({ serializableCheck: false, immutableCheck: false }).concat([
        ...new Set([...userMiddleware, ...animalsApiMiddleware]),
      ]),
  })
  store.dispatch(setAnimal(bella))
  render(
    <Provider store={store}>
      <PhoneScreen>
        <NavigationContainer>
          <Stack.Navigator>
            <Stack.Screen
              name="SelectAnimalBottomSheet"
              component={SelectAnimalBottomSheet}
              initialParams={{ detailsType: 'insurance', ...params }}
            />
          </Stack.Navigator>
        </NavigationContainer>
      </PhoneScreen>
    </Provider>,
  )
  return { store, answers: known }
}

const rows = async () => (await screen.findAllByRole('radio')).map(row => row.textContent?.trim())

test('the sheet lists the pets that a service is for, and the chosen one becomes the pet of the booking', async () => {
  PET_SELECTOR_CONTROLLER.reselectAnimal = jest.fn()
  const { store } = openSheet()
  expect(await rows()).toEqual(['BellaHarbour', 'RexNo insurance'])

  fireEvent.click(screen.getByText('Rex'))
  expect(getAnimal(store.getState()).name).toBe('Rex')
  expect(PET_SELECTOR_CONTROLLER.reselectAnimal).toHaveBeenCalledWith(expect.objectContaining({ name: 'Rex' }))
  expect(screen.getAllByRole('radio').map(row => row.getAttribute('aria-checked'))).toEqual(['false', 'true'])
})

test('the owner is told when no pet can have the service', async () => {
  openSheet({ 'GET /api/v2/service': { data: [] } })
  expect(await screen.findByText(/no services currently available/)).toBeTruthy()
})

test('pets that could not be loaded can be asked for again', async () => {
  jest.spyOn(console, 'warn').mockImplementation()
  const { answers } = openSheet({ 'GET /api/v2/service': 500 })
  const retry = await screen.findByTestId('SelectAnimalBottomSheetRetry')
  answers['GET /api/v2/service'] = offers
  fireEvent.click(retry)
  await waitFor(async () => expect(await rows()).toHaveLength(2))
})
