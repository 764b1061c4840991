import { act, fireEvent, screen, waitFor } from '@testing-library/react'
import i18n from '~/packages/localisation'
import { goBack, type ScreenTarget } from '~/packages/navigation'
import { openRoutes, openScreens, plainScreens } from '~/packages/navigation/fixtures'
import { createMockAnimal, createServiceStore, fakeService, mock, mockUser } from '~/packages/service-access/fixtures'
import { AnimalsRoutes } from '../animals-routes'

const animalId = 7
const PET = `/api/v2/animals/${animalId}`

const steps = AnimalsRoutes.filter(({ name }) => name !== 'EditAnimalScreen')
const others = plainScreens(
  'TabNavigator',
  'EditAnimalScreen',
  'AnimalMultipleParentsScreen',
  'Alert',
  'Confirm',
  'ServerUnreachableDialog',
)

const openStep = (step: ScreenTarget, answers: Record<string, unknown> = {}) => {
  const requests = fakeService({
    'GET /api/v2/user': { data: mockUser.USER },
    'GET /api/v2/animals/genders': { data: mock.ANIMAL_GENDERS },
    [`GET ${PET}`]: { data: createMockAnimal({ id: animalId, gender: { value: 'f', name: 'Female' } }) },
    [`PUT ${PET}`]: { data: createMockAnimal({ id: animalId }) },
    ...answers,
  })
  openScreens([...steps, ...others], ['TabNavigator', 'EditAnimalScreen', step], createServiceStore())
  return { sent: (method: string) => requests.filter(request => request.method === method).map(({ url }) => url) }
}

const press = async (testID: string, position = 0) => {
  const controls = await screen.findAllByTestId(testID)
  await waitFor(() => expect(controls[position]).toHaveProperty('disabled', false))
  fireEvent.click(controls[position]!)
}

beforeEach(async () => {
  jest.spyOn(console, 'warn').mockImplementation()
  jest.spyOn(console, 'error').mockImplementation()
  await i18n.changeLanguage('en_GB')
})
afterEach(() => jest.restoreAllMocks())

const refusal = (errorCode: string) => Response.json({ errorCode }, { status: 409 })

test('a name that another pet has can be changed in its place', async () => {
  const { sent } = openStep(
    { name: 'AnimalNameScreen', params: { animalType: mock.ANIMAL_TYPES[0]! } },
    { 'POST /api/v2/animals': refusal('ANIMAL_WITH_THIS_NAME_ALREADY_EXISTS') },
  )
  const field = await screen.findByTestId<HTMLInputElement>('AnimalNameInput')
  fireEvent.change(field, { target: { value: 'Biscuit' } })
  await press('CreateAnimalNameButton')
  expect(await screen.findByText('Pet already exists')).toBeTruthy()
  fireEvent.click(screen.getByText('Got it'))
  await waitFor(() => expect(screen.queryByText('Pet already exists')).toBeNull())
  expect(field.value).toBe('Biscuit')
  expect(sent('POST')).toHaveLength(1)
  expect(openRoutes()?.at(-1)).toBe('AnimalNameScreen')
})

test('the pet that the name step made is not made again, whether the owner came back or the answer got lost', async () => {
  const bella = createMockAnimal({ id: animalId, name: 'Bella', animalType: mock.ANIMAL_TYPES[0]! })
  const answers: Record<string, unknown> = {
    'GET /api/v2/animals': { data: [bella] },
    'POST /api/v2/animals': 0,
  }
  const { sent } = openStep({ name: 'AnimalNameScreen', params: { animalType: mock.ANIMAL_TYPES[0]! } }, answers)
  fireEvent.change(await screen.findByTestId('AnimalNameInput'), { target: { value: 'Bella ' } })
  await press('CreateAnimalNameButton')
  await waitFor(() => expect(sent('POST')).toHaveLength(1))

  await press('CreateAnimalNameButton')
  await waitFor(() => expect(openRoutes()?.at(-1)).toBe('InsureAnimalScreen'))
  act(() => goBack())
  await press('CreateAnimalNameButton')
  await waitFor(() => expect(openRoutes()?.at(-1)).toBe('InsureAnimalScreen'))
  expect(sent('POST')).toHaveLength(1)
})

test('a female stays one when that could not be saved at first', async () => {
  const { sent } = openStep(
    { name: 'AnimalGenderScreen', params: { animalId } },
    {
      [`GET ${PET}`]: { data: createMockAnimal({ id: animalId, gender: { value: '', name: '' } }) },
      [`PUT ${PET}`]: 422,
    },
  )
  await press('SelectableQuestionsOption')
  expect(await screen.findByText('Is Biscuit spayed?')).toBeTruthy()
  fireEvent.click(screen.getAllByText('Yes').at(-1)!)
  await waitFor(() => expect(openRoutes()?.at(-1)).toBe('AnimalDateOfBirthScreen'))
  expect(sent('PUT').map(url => new URL(url).searchParams.get('gender'))).toEqual(['f', 'x'])
})

test.each([
  ['a breed from the list', { breeds: [{ name: 'Beagle', slug: 'beagle' }], race: 'Beagle' }, 1],
  ['a breed that is in no list', { breeds: [], race: 'Beagle' }, 0],
])('a pet that isn’t new keeps %s', async (_name, known, saves) => {
  const pet = createMockAnimal({ id: animalId, ...known })
  const { sent } = openStep({ name: 'AnimalBreedScreen', params: { animalId } }, { [`GET ${PET}`]: { data: pet } })
  expect(await screen.findByText('Beagle')).toBeTruthy()
  expect(screen.queryByTestId('AnimalBreedFuzzySearchUnknownButton')).toBeNull()
  await press('AnimalBreedFuzzySearchContinueButton')
  await waitFor(() => expect(openRoutes()?.at(-1)).toBe('AnimalGenderScreen'))
  expect(sent('PUT')).toHaveLength(saves)
})

test.each<[string, ScreenTarget, number, string]>([
  [
    'an edited fact stays open',
    { name: 'AnimalFurColorScreen', params: { animalId, editMode: true } },
    422,
    'FurColor',
  ],
  ['a new fact is thanked for', { name: 'AnimalFurColorScreen', params: { animalId, editMode: true } }, 200, 'Alert'],
  [
    'a weight that is missing elsewhere stays open',
    { name: 'AnimalWeightScreen', params: { animalId, goBackOnSave: true } },
    422,
    'Weight',
  ],
  ['the wizard goes on without a weight', { name: 'AnimalWeightScreen', params: { animalId } }, 422, 'Parents'],
])('%s', async (_name, step, status, next) => {
  openStep(step, { [`PUT ${PET}`]: status === 200 ? { data: createMockAnimal({ id: animalId }) } : status })
  const isWeight = step.name === 'AnimalWeightScreen'
  const field = await screen.findByTestId<HTMLInputElement>(isWeight ? 'AnimalWeightInput' : 'AnimalFurColorInput')
  fireEvent.change(field, { target: { value: '12' } })
  const isWizard = isWeight && !(step.params as { goBackOnSave?: boolean }).goBackOnSave
  await press(isWeight ? (isWizard ? 'AnimalWeightButton' : 'SaveAnimalWeightButton') : 'FurColorSaveButton')
  await waitFor(() => expect(openRoutes()?.at(-1)).toContain(next))
  if (status === 422 && !isWizard) expect(field.value).toBe('12')
})

test('after an edited gender both of its questions are closed, and what opened above them stays', async () => {
  const { sent } = openStep({ name: 'AnimalGenderScreen', params: { animalId, editMode: true } })
  await press('SelectableQuestionsOption')
  expect(await screen.findByText('Is Biscuit spayed?')).toBeTruthy()
  await press('SelectableQuestionsOption', screen.getAllByTestId('SelectableQuestionsOption').length - 3)
  await waitFor(() => expect(openRoutes()?.at(-1)).toBe('Alert'))
  expect(sent('PUT').map(url => new URL(url).searchParams.get('gender'))).toEqual(['f', 'x'])
  await waitFor(() => expect(openRoutes()).toEqual(['TabNavigator', 'EditAnimalScreen', 'Alert']), { timeout: 4000 })
})
