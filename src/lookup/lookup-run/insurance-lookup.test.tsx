/*
 * Opens the real `InsuranceLookup` above plain screens, with a fake service in place of the
 * insurer, and checks which screens are open after each kind of answer. `lookUp` sets the answer,
 * builds the stack and returns a function that lists the lookup requests made so far. The clock is
 * faked, because the screen shows its result for 2500 ms before it leads on.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react'
import i18n from '~/packages/localisation'
import { Confirm, navigate, navigationRef, type ScreenTarget } from '~/packages/navigation'
import { openRoutes, openScreens, plainScreens } from '~/packages/navigation/fixtures'
import { createServiceStore, fakeService, mockUser } from '~/packages/service-access/fixtures'
import { InsuranceLookup } from './insurance-lookup'

/**
 * The 9 has to be the `partnerId` in the params below, since `askPartner` builds the path from it.
 */
const LOOKUP = 'POST /api/v2/partners/9/lookup'
const policy = { id: 4, uid: 'a', name: 'Bella' }

/**
 * `below` names the screens between the tabs and the lookup; the default is the way through the
 * form.
 */
const lookUp = (answer: unknown, below: ScreenTarget['name'][] = ['SelectInsurance', 'LookupForm'], data = {}) => {
  const requests = fakeService({
    'GET /api/v2/user': { data: mockUser.USER },
    'GET /api/v2/partners': { partners: [] },
    [LOOKUP]: answer,
  })
  const params = { animalId: 7, partnerId: 9, lookupData: data }
  openScreens(
    [
      ...plainScreens('TabNavigator', 'SelectInsurance', 'LookupForm', 'PhoneVerification', 'AuthenticateBankId'),
      ...plainScreens('AnimalHolder', 'AnimalSelection', 'AnimalCreatedScreen'),
      { name: 'InsuranceLookup', component: InsuranceLookup },
      { name: 'Confirm', component: Confirm },
    ],
    ['TabNavigator', ...below, { name: 'InsuranceLookup', params }],
    createServiceStore(),
  )
  // A function and not a list, so that a test can count again after going back. The requests for
  // the user and the insurers are recorded too, hence the filter.
  return () => requests.filter(({ url }) => url.endsWith('/lookup'))
}

const openParams = () => navigationRef.getCurrentRoute()?.params

beforeAll(() => i18n.changeLanguage('en_GB'))
beforeEach(() => {
  jest.useFakeTimers()
  jest.spyOn(console, 'warn').mockImplementation()
})
afterEach(() => {
  jest.useRealTimers()
  jest.restoreAllMocks()
})

const form = ['TabNavigator', 'SelectInsurance', 'LookupForm']
const linked = { animalId: 7, lookupBindedAnimal: true }

// Each row gives a name, the answer, the routes open afterwards and some of the params of the
// topmost one. An empty list and a 204 both end as no animals, so they share `linked`. With 404
// and 422 the lookup itself is replaced, which is why `InsuranceLookup` is missing from those
// routes.
test.each<[string, unknown, string[], object]>([
  ['policies', { animals: [policy] }, [...form, 'InsuranceLookup', 'AnimalSelection'], { animals: [policy] }],
  ['an empty list', { animals: [] }, ['TabNavigator', 'AnimalCreatedScreen'], linked],
  ['nothing', new Response(null, { status: 204 }), ['TabNavigator', 'AnimalCreatedScreen'], linked],
  ['no policy', 404, [...form, 'AnimalHolder'], { animalId: 7, partnerId: 9 }],
  ['a refusal', 422, [...form, 'SelectInsurance'], { animalId: 7, source: 'insurance-lookup' }],
])('an insurer that answers with %s leads on once the owner could read it', async (_name, answer, open, params) => {
  lookUp(answer)
  await waitFor(() => expect(screen.getByRole('alert').textContent).toMatch(/Successfully|No insurance/))
  // 2400 ms is just short of the 2500 ms pause, so nothing may have moved yet; the 200 ms after it
  // pass the limit.
  act(() => jest.advanceTimersByTime(2400))
  expect(openRoutes()).toEqual([...form, 'InsuranceLookup'])
  act(() => jest.advanceTimersByTime(200))
  expect(openRoutes()).toEqual(open)
  expect(openParams()).toMatchObject(params)
})

test.each([
  ['a lost network', 0],
  ['half an answer', new Response('{"animals": }')],
  ['a failing service', 503],
  ['an expired sign-in', 401],
])('with %s all steps that would begin the lookup again are left at once', async (_name, answer) => {
  // The `Confirm` opened next lies above the lookup when the answer arrives. It has to stay while
  // the steps beneath it go, which a simple step back could not do.
  lookUp(answer, ['SelectInsurance', 'LookupForm', 'AuthenticateBankId', 'PhoneVerification'])
  act(() => navigate('Confirm', { title: 'Sure?', message: '', buttonText: 'Yes' }))
  await waitFor(() => expect(openRoutes()).toEqual(['TabNavigator', 'SelectInsurance', 'Confirm']))
})

// Closing the dialog must not count as a new visit, or the insurer would be asked twice.
test('a dialog above the lookup neither stops nor repeats it', async () => {
  const lookups = lookUp({ animals: [policy] })
  act(() => navigate('Confirm', { title: 'Sure?', message: '', buttonText: 'Yes' }))
  await waitFor(() => expect(screen.getByText(/Successfully/)).toBeTruthy())
  fireEvent.click(screen.getByText('Yes'))
  act(() => jest.advanceTimersByTime(2500))
  expect(openRoutes()?.at(-1)).toBe('AnimalSelection')
  expect(lookups()).toHaveLength(1)
})

test('back from the choice of a policy the insurer is asked anew', async () => {
  const lookups = lookUp({ animals: [policy] })
  // `waitFor` moves the fake clock itself and by default gives up after 1000 ms, before the
  // reading pause is over; hence the longer timeout.
  await waitFor(() => expect(openRoutes()?.at(-1)).toBe('AnimalSelection'), { timeout: 5000 })
  act(() => navigationRef.goBack())
  await waitFor(() => expect(lookups()).toHaveLength(2))
})

test('what was left empty is not sent', async () => {
  // The empty `ssn` is the telling case: JSON would drop the undefined `postalCode` anyway, but
  // not an empty string.
  const lookups = lookUp({}, [], { email: 'kim@example.com', ssn: '', postalCode: undefined })
  await waitFor(() => expect(lookups()).toHaveLength(1))
  expect(await lookups()[0]!.json()).toEqual({ email: 'kim@example.com' })
})
