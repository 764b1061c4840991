import { act, fireEvent, screen, waitFor } from '@testing-library/react'
import { Confirm } from '~/packages/navigation'
import { openRoutes, openScreens } from '~/packages/navigation/fixtures'
import { animalsApi } from '~/packages/service-access'
import { createServiceStore, fakeService } from '~/packages/service-access/fixtures'
import { AnimalProvider, useAnimalContext } from './animal-provider'
import { UserProvider, useUserContext } from './user-provider'

const BreedForm = () => {
  const { animal, screenName } = useAnimalContext()
  const { user } = useUserContext()
  return <input aria-label={`${animal.name} of ${user.firstName} in ${screenName}`} />
}

const BreedScreen = () => (
  <UserProvider screenName="BreedScreen">
    <AnimalProvider animalId={7} screenName="BreedScreen">
      <BreedForm />
    </AnimalProvider>
  </UserProvider>
)

const ANIMAL = 'GET /api/v2/animals/7'

test('each load that fails is told once, and what an owner typed outlives it', async () => {
  jest.spyOn(console, 'warn').mockImplementation()
  const answers: Record<string, unknown> = { 'GET /api/v2/user': { data: { firstName: 'Ada' } }, [ANIMAL]: 500 }
  fakeService(answers)
  const store = createServiceStore()
  const load = () =>
    act(async () => void (await store.dispatch(animalsApi.endpoints.getAnimal.initiate(7, { forceRefetch: true }))))

  openScreens(
    [
      { name: 'BreedScreen', component: BreedScreen },
      { name: 'Confirm', component: Confirm },
    ],
    ['BreedScreen'],
    store,
  )
  expect(screen.getByTestId('UserLoader')).toBeTruthy()
  await waitFor(() => expect(openRoutes()).toEqual(['BreedScreen', 'Confirm']))
  fireEvent.click(screen.getByTestId('ConfirmDialogButton'))
  expect(openRoutes()).toEqual(['BreedScreen'])

  answers[ANIMAL] = { data: { id: 7, name: 'Biscuit', animalType: {}, gender: {} } }
  await load()
  const field = screen.getByLabelText<HTMLInputElement>('Biscuit of Ada in BreedScreen')
  fireEvent.change(field, { target: { value: 'Beagle' } })

  answers[ANIMAL] = 500
  await load()
  expect(openRoutes()).toEqual(['BreedScreen', 'Confirm'])
  expect(screen.queryByRole('textbox')).toBeNull()

  answers[ANIMAL] = { data: { id: 7, name: 'Biscuit', animalType: {}, gender: {} } }
  await load()
  expect(screen.getByLabelText<HTMLInputElement>('Biscuit of Ada in BreedScreen').value).toBe('Beagle')
})
