import { act, fireEvent, screen } from '@testing-library/react'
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
  <UserProvider screenName="AnimalBreedScreen">
    <AnimalProvider animalId={7} screenName="AnimalBreedScreen">
      <BreedForm />
    </AnimalProvider>
  </UserProvider>
)

const ANIMAL = 'GET /api/v2/animals/7'

test('a screen that could not be loaded can be asked for again, and what an owner typed outlives that', async () => {
  jest.spyOn(console, 'warn').mockImplementation()
  const answers: Record<string, unknown> = { 'GET /api/v2/user': { data: { firstName: 'Ada' } }, [ANIMAL]: 404 }
  fakeService(answers)
  const store = createServiceStore()
  const loadAgain = async () => {
    answers[ANIMAL] = { data: { id: 7, name: 'Biscuit', animalType: {}, gender: {} } }
    fireEvent.click(screen.getByTestId('AnimalRetry'))
    return screen.findByLabelText<HTMLInputElement>('Biscuit of Ada in AnimalBreedScreen')
  }

  openScreens(
    [
      { name: 'AnimalBreedScreen', component: BreedScreen },
      { name: 'Confirm', component: Confirm },
    ],
    ['AnimalBreedScreen'],
    store,
  )
  expect(screen.getByTestId('UserLoader')).toBeTruthy()
  fireEvent.click(await screen.findByTestId('ConfirmDialogButton'))
  expect(openRoutes()).toEqual(['AnimalBreedScreen'])
  fireEvent.change(await loadAgain(), { target: { value: 'Beagle' } })

  answers[ANIMAL] = 500
  await act(async () => void (await store.dispatch(animalsApi.endpoints.getAnimal.initiate(7, { forceRefetch: true }))))
  expect(openRoutes()).toEqual(['AnimalBreedScreen']) // a failing service is told of elsewhere, once for all screens
  expect(screen.queryByRole('textbox')).toBeNull()
  expect((await loadAgain()).value).toBe('Beagle')
})
