/*
 * Checks where a booking leads after the pet's insurer was asked, by running the hook in a small
 * home screen and comparing the open routes. `book` sets up the answers of the service, opens the
 * screens and presses Book, so a test begins with one check under way. `choose` then presses the
 * buttons of the dialogs that come up.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react'
import { Pressable, Text } from 'react-native'
import i18n from '~/packages/localisation'
import { Alert, Confirm, navigationRef } from '~/packages/navigation'
import { openRoutes, openScreens, plainScreens } from '~/packages/navigation/fixtures'
import {
  createMockAnimal,
  createServiceStore,
  fakeService,
  mockUser,
  type Answers,
} from '~/packages/service-access/fixtures'
import { INITIAL_STATE, triageReducers } from '~/src/services'
import { partnerLookupReducers } from './animal-validation-slice'
import { useValidateAnimal } from './use-validate-animal'

const VALIDATE = 'POST /api/v2/partners/validate'
const REMOVE = 'POST /api/v2/partners/remove-insurance'
const NO_POLICY = 'No valid policy found during validation'

const insured = createMockAnimal({ id: 7, name: 'Bella', insuranceCompany: { id: 9, name: 'Heartland' } })

/**
 * Presses the buttons in turn. Each is waited for, so it may belong to a dialog that the press
 * before it opens.
 */
const choose = async (...buttons: string[]) => {
  for (const text of buttons) {
    const button = await screen.findByRole('button', { name: text })
    await act(() => Promise.resolve()) // a button learns after it was drawn that it can be pressed
    fireEvent.click(button)
  }
}

/** Asks for a pet on the home screen, as the choice of a service does. */
const book = async (answers: Answers, animal = insured) => {
  // The test's own answers come last, so they can also replace the two given here.
  const requests = fakeService({
    'GET /api/v2/user': { data: mockUser.USER },
    'GET /api/v2/service': { data: [INITIAL_STATE.service] },
    ...answers,
  })
  const Home = () => {
    const { navigateBookingIfPetHasValidInsurance, resetValidateAnimalInsurance, stopWaiting } = useValidateAnimal()
    // Clears the former check before a new one starts, as some tests press Book twice.
    const check = () => {
      resetValidateAnimalInsurance()
      void navigateBookingIfPetHasValidInsurance(animal)
    }
    return (
      <>
        <Pressable role="button" onPress={check}>
          <Text>Book</Text>
        </Pressable>
        <Pressable role="button" onPress={stopWaiting}>
          <Text>Another pet</Text>
        </Pressable>
      </>
    )
  }
  openScreens(
    [
      { name: 'TabNavigator', component: Home },
      ...plainScreens('MultipleServices', 'AnimalOverviewScreen', 'AnimalSelection', 'SelectInsurance'),
      { name: 'Confirm', component: Confirm },
      { name: 'Alert', component: Alert },
    ],
    ['TabNavigator'],
    createServiceStore({ ...partnerLookupReducers, ...triageReducers }),
  )
  await choose('Book')
  // Filters at the time of the call, so requests sent after `book` has returned are found too.
  return { sentTo: (path: string) => requests.filter(({ url }) => url.endsWith(path)) }
}

/**
 * The pet that the current screen was opened with, or undefined if its route carries none.
 */
const bookedPet = () => (navigationRef.getCurrentRoute()?.params as { animal?: object } | undefined)?.animal

beforeAll(() => i18n.changeLanguage('en_GB'))
beforeEach(() => jest.spyOn(console, 'warn').mockImplementation())
afterEach(() => jest.restoreAllMocks())

test('a pet without an insurer is booked for at once', async () => {
  const { sentTo } = await book({}, createMockAnimal())
  await waitFor(() => expect(openRoutes()).toEqual(['TabNavigator', 'MultipleServices']))
  // The insurer is not asked at all, rather than asked and ignored.
  expect(sentTo('validate')).toEqual([])
})

// In the second row the answer is not approved and its list is empty, yet the `partnerId` lets the
// way go on to `AnimalSelection`. The same answer without a `partnerId` stops the booking in the
// next table.
test.each([
  ['agrees', { approved: true }, 'MultipleServices'],
  ['finds policies', { approved: false, policies: [], partnerId: 3, message: NO_POLICY }, 'AnimalSelection'],
])('the booking goes on when the insurer %s', async (_name, answer, route) => {
  const { sentTo } = await book({ [VALIDATE]: answer })
  await waitFor(() => expect(openRoutes()).toEqual(['TabNavigator', route]))
  // This request names the pet `animal_id`, whereas adding and removing an insurance send
  // `animalId`.
  expect(await sentTo('validate')[0]?.json()).toEqual({ animal_id: 7 })
})

// Only the bare message about no valid policy offers to edit the pet. Another message, or a list
// of policies that names no partner, offers to add the insurance again.
test.each([
  ['no valid policy', { message: NO_POLICY }, 'Edit pet and insurance', 'AnimalOverviewScreen'],
  ['a blocked one', { message: 'Blocked' }, 'Add insurance again', 'SelectInsurance'],
  ['policies of nobody', { policies: [], message: NO_POLICY }, 'Add insurance again', 'SelectInsurance'],
])('when the insurer finds %s, the owner can change the insurance', async (_name, answer, button, route) => {
  await book({ [VALIDATE]: { approved: false, ...answer } })
  await choose(button)
  await waitFor(() => expect(openRoutes()).toEqual(['TabNavigator', route]))
})

test('when the insurer fails, the owner may pay alone, and the pet stays insured', async () => {
  const { sentTo } = await book({ [VALIDATE]: 503 })
  // The first button opens a second question, and cancelling that one leaves the owner at home
  // with nothing booked.
  await choose('Continue without insurance', 'Cancel')
  await waitFor(() => expect(openRoutes()).toEqual(['TabNavigator']))

  await choose('Book', 'Continue without insurance', 'Continue')
  await waitFor(() => expect(openRoutes()).toEqual(['TabNavigator', 'MultipleServices']))
  // The pet is handed on with its insurer, and no removal was requested: a failing service does
  // not show that the cover has ended.
  expect(bookedPet()).toEqual(insured)
  expect(sentTo('remove-insurance')).toEqual([])
})

test('an owner without a network is asked nothing about the insurance', async () => {
  const { sentTo } = await book({ [VALIDATE]: 0 })
  await waitFor(() => expect(sentTo('validate')).toHaveLength(1))
  // Gives a dialog the chance to open after the request was sent; without this, its absence could
  // be seen too early.
  await act(() => Promise.resolve())
  expect(openRoutes()).toEqual(['TabNavigator'])
})

test('who is not covered any more has the insurance removed, reads so, and books without it', async () => {
  // Shared by both tries: the first removal is refused, the second succeeds.
  const answers = [422, {}]
  await book({ [VALIDATE]: { approved: false }, [REMOVE]: () => answers.shift() })
  await choose('Continue without insurance')
  await screen.findByText('Something went wrong')
  // Nothing is pressed here, so the message has to close by itself before Book can be chosen
  // again.
  await waitFor(() => expect(openRoutes()).toEqual(['TabNavigator']))

  await choose('Book', 'Continue without insurance')
  await screen.findByText('Insurance Removed')
  await waitFor(() => expect(openRoutes()).toEqual(['TabNavigator', 'MultipleServices']))
  // The booking gets the pet without its insurer, although the one passed to the check still had
  // it.
  expect(bookedPet()).toMatchObject({ id: 7, insuranceCompany: null })
})

test('whoever has turned to another pet is not led back by a removal that took long', async () => {
  // Replaced by the promise's `resolve` as soon as the answers are built, which lets the test
  // decide when the removal is answered.
  let answer = (_answer: object) => {}
  await book({ [VALIDATE]: { approved: false }, [REMOVE]: new Promise(resolve => (answer = resolve)) })
  // The second button calls `stopWaiting` while the removal is still unanswered.
  await choose('Continue without insurance', 'Another pet')
  answer({})
  await screen.findByText('Insurance Removed')
  await waitFor(() => expect(openRoutes()).toEqual(['TabNavigator']), { timeout: 3000 })
  // The routes are the same before and after this wait. It leaves a booking that was still to come
  // the time to open, so that the last check would catch it.
  await act(() => new Promise(resolve => setTimeout(resolve, 300)))
  expect(openRoutes()).toEqual(['TabNavigator'])
})
