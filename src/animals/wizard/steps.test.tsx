/*
 * Runs the wizard's screens against a fake service and checks what they send and which screen ends
 * up on top. A test opens one step with openStep, which lays it above TabNavigator and
 * EditAnimalScreen, and acts on it by test ID or text. It then waits for the routes to change and
 * reads the URLs that were sent. Several tests have the service refuse a save, to show whether a
 * step stays open or the wizard goes on.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react'
import i18n from '~/packages/localisation'
import { navigate, type ScreenTarget } from '~/packages/navigation'
import { openRoutes, openScreens, plainScreens } from '~/packages/navigation/fixtures'
import { createMockAnimal, createServiceStore, fakeService, mock, mockUser } from '~/packages/service-access/fixtures'
import { AnimalsRoutes } from '../animals-routes'

const animalId = 7
const PET = `/api/v2/animals/${animalId}`

/**
 * EditAnimalScreen is left out here because a plain screen of that name comes in with the others
 * below.
 */
const steps = AnimalsRoutes.filter(({ name }) => name !== 'EditAnimalScreen')
const others = plainScreens(
  'TabNavigator',
  'EditAnimalScreen',
  'AnimalMultipleParentsScreen',
  'Alert',
  'Confirm',
  'ServerUnreachableDialog',
)

/**
 * The given answers are spread last, so they replace a default with the same method and path. sent
 * filters the requests at the moment it is called, so call it after waiting for the effect of a
 * press.
 */
const openStep = (step: ScreenTarget | 'AnimalTypesScreen', answers: Record<string, unknown> = {}) => {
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

/**
 * Waits until the control is enabled before it clicks, since a click on a disabled button would do
 * nothing. position picks one of several controls with the same test ID.
 */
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
afterEach(() => {
  jest.restoreAllMocks()
  // Dialog elements still in the document are removed by hand, or the next test could find their
  // text.
  document.querySelectorAll('dialog').forEach(alert => alert.remove())
})

/**
 * Makes a new Response for each call, because the body of a Response can be read only once.
 */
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
  // One POST in all: closing the dialog doesn't send the name again.
  expect(sent('POST')).toHaveLength(1)
  expect(openRoutes()?.at(-1)).toBe('AnimalNameScreen')
})

test.each([
  ['was read', false],
  ['got lost', true],
])(
  'who comes back to the kind of a new pet, whose answer %s, corrects it and makes no other',
  async (_name, isLost) => {
    const dog = mock.ANIMAL_TYPES[0]!
    const cat = { id: 2, name: 'Cat', key: 'cat' as const }
    const earlier = createMockAnimal({ id: 1, name: 'Rex' })
    const pets = [earlier]
    // The pet is stored before the answer is given. With isLost the service therefore has Kim
    // although the app never got to read that. pets starts with Rex alone, so the first POST
    // passes and a second one would be refused.
    const make = () => {
      if (pets.length > 1) return refusal('ANIMAL_WITH_THIS_NAME_ALREADY_EXISTS')
      pets.push(createMockAnimal({ id: animalId, name: 'Kim', animalType: cat }))
      return isLost ? 0 : { data: pets[1] }
    }
    const { sent } = openStep('AnimalTypesScreen', {
      'GET /api/v2/animals/types': { data: [dog, cat] },
      'GET /api/v2/animals': () => ({ data: [...pets] }),
      'POST /api/v2/animals': make,
    })
    // Goes from the kind to the name and submits it. The wait for AnimalNameScreen keeps the
    // typing from starting before that step is open.
    const name = async (kind: string, typed: string) => {
      fireEvent.click(await screen.findByText(kind))
      await waitFor(() => expect(openRoutes()?.at(-1)).toBe('AnimalNameScreen'))
      fireEvent.change(await screen.findByTestId('AnimalNameInput'), { target: { value: typed } })
      await press('CreateAnimalNameButton')
    }
    await name(cat.name, 'Kim')
    await waitFor(() => expect(pets).toHaveLength(2))
    // A lost answer doesn't lead on to the insurance step, so that is awaited only when the answer
    // was read.
    if (!isLost) await waitFor(() => expect(openRoutes()?.at(-1)).toBe('InsureAnimalScreen'))
    act(() => navigate('AnimalTypesScreen'))

    // The space after "Kim" is on purpose: the name must still lead to the pet that was just made.
    await name(dog.name, 'Kim ')
    await waitFor(() => expect(openRoutes()?.at(-1)).toBe('InsureAnimalScreen'))
    // Exactly one PUT, with the dog's id: the cat was corrected and no second pet made.
    expect(sent('PUT').map(url => new URL(url).searchParams.get('animalTypeId'))).toEqual([`${dog.id}`])
  },
)

test('a female stays one when that could not be saved at first', async () => {
  // The pet has no gender yet and each PUT is refused with 422, so the second question can build
  // only on the choice kept in the app.
  const { sent } = openStep(
    { name: 'AnimalGenderScreen', params: { animalId } },
    {
      [`GET ${PET}`]: {
        data: createMockAnimal({ id: animalId, gender: { value: '', name: '' }, birthdate: '2019-05-03' }),
      },
      [`PUT ${PET}`]: 422,
    },
  )
  await press('SelectableQuestionsOption')
  expect(await screen.findByText('Is Biscuit spayed?')).toBeTruthy()
  // The last "Yes" is taken, as the question opened most recently comes last in the document.
  fireEvent.click(screen.getAllByText('Yes').at(-1)!)
  await waitFor(() => expect(openRoutes()?.at(-1)).toBe('AnimalDateOfBirthScreen'))
  // Both saves were tried, first the sex and then "x", and the wizard went on although both were
  // refused.
  expect(sent('PUT').map(url => new URL(url).searchParams.get('gender'))).toEqual(['f', 'x'])
  // What is known of the birth isn't asked for again.
  expect(await screen.findByTestId('DobTextInput_yyyy')).toHaveProperty('value', '2019')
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
  // The listed Beagle is saved again by its slug, one PUT. The unlisted one goes through keep,
  // which sends nothing.
  expect(sent('PUT')).toHaveLength(saves)
})

// Each row gives the step, the status of the PUT and a part of the route name expected on top:
// "Parents" stands for AnimalMultipleParentsScreen.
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
  // The weight step belongs to the wizard unless goBackOnSave is set, and its button has another
  // test ID in each case.
  const isWizard = isWeight && !(step.params as { goBackOnSave?: boolean }).goBackOnSave
  await press(isWeight ? (isWizard ? 'AnimalWeightButton' : 'SaveAnimalWeightButton') : 'FurColorSaveButton')
  await waitFor(() => expect(openRoutes()?.at(-1)).toContain(next))
  // Where a refused step stays open, the typed "12" must still be in the field.
  if (status === 422 && !isWizard) expect(field.value).toBe('12')
})

test.each<[string, ScreenTarget]>([
  ['kind', { name: 'AnimalTypesScreen', params: { animalId, editMode: true } }],
  ['height', { name: 'AnimalHeightScreen', params: { animalId, editMode: true } }],
])('the owner is told of a refused %s', async (_name, step) => {
  const answers = { 'GET /api/v2/animals/types': { data: mock.ANIMAL_TYPES }, [`PUT ${PET}`]: 422 }
  openStep(step, { ...answers, [`GET ${PET}`]: { data: createMockAnimal({ id: animalId, height: '150' }) } })
  // A kind is saved by the tap on its name, while the height has a button to press.
  if (step.name === 'AnimalTypesScreen') fireEvent.click(await screen.findByText(mock.ANIMAL_TYPES[0]!.name))
  else await press('SavePetProfileButton')
  expect((await screen.findByRole('alertdialog')).textContent).toContain('Something went wrong')
  expect(openRoutes()?.at(-1)).toBe(step.name)
})

// Follows an edit through both gender questions and checks the routes that are left at the end.
test('after an edited gender both of its questions are closed, and what opened above them stays', async () => {
  const { sent } = openStep({ name: 'AnimalGenderScreen', params: { animalId, editMode: true } })
  await press('SelectableQuestionsOption')
  expect(await screen.findByText('Is Biscuit spayed?')).toBeTruthy()
  // The first question is still mounted below the second, so the options of both are found. The
  // second has three, and counting back three from the end gives its first one, "Yes".
  await press('SelectableQuestionsOption', screen.getAllByTestId('SelectableQuestionsOption').length - 3)
  await waitFor(() => expect(openRoutes()?.at(-1)).toBe('Alert'))
  expect(sent('PUT').map(url => new URL(url).searchParams.get('gender'))).toEqual(['f', 'x'])
  // waitFor gives up after one second by default; the longer timeout leaves time for both
  // questions to close below the alert.
  await waitFor(() => expect(openRoutes()).toEqual(['TabNavigator', 'EditAnimalScreen', 'Alert']), { timeout: 4000 })
})
