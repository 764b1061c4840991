/*
 * Checks the card and the partner search on their own, then the membership screens on a real route
 * list against a faked service. In the screen tests, open sets up the answers, the store and the
 * starting stack, and press works the buttons. Many tests change an answer halfway, so the order
 * of assignment and press is part of what they check.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react'
import i18n from '~/packages/localisation'
import { openRoutes, openScreens, plainScreens } from '~/packages/navigation/fixtures'
import { createServiceStore, fakeService, mockUser, type Answers } from '~/packages/service-access/fixtures'
import { onboardingFlowSliceReducer } from '../../onboarding/onboarding-flow-slice'
import { findPartners } from './find-partners'
import { membershipApi, type Membership, type MembershipPartner, type PartnerDiscount } from './membership-api'
import { MembershipCard } from './membership-card'
import { MembershipRoutes } from './membership-routes'

// The promise is returned so that the tests wait for the language; several of them look for
// English text.
beforeAll(() => i18n.changeLanguage('en_GB'))

/**
 * The details are spread last and replace whole fields: a given configuration is not merged with
 * the one here.
 */
const aPartner = (details: Partial<MembershipPartner> = {}): MembershipPartner => ({
  id: 7,
  name: 'Riding Club',
  type: 'club',
  logoUrl: '',
  configuration: { display_in_quilmar: true },
  ...details,
})

/**
 * Its partnerId matches the id of aPartner, so a test that changes one has to change the other.
 */
const aMembership = (details: Partial<Membership> = {}): Membership => ({
  id: 70,
  partnerId: 7,
  partner: aPartner(),
  status: 'active',
  identifier: 'ab-1',
  ...details,
})

// The rows mark the borders: a percentage of 0 is not shown as a discount but falls through to the
// yearly usage, and 199 uses are still counted while 200 read as unlimited.
test.each<[string, Partial<PartnerDiscount>, string]>([
  ['all is paid', { discount_type: 'percentage', discount_amount: 100 }, '100% discount'],
  ['a part is paid', { discount_type: 'percentage', discount_amount: 20 }, '20% discount'],
  ['a share of nothing', { discount_type: 'percentage', discount_amount: 0 }, '0 per year'],
  ['some a year', { max_usage_per_insurance_year: 199 }, '199 per year'],
  ['as many as one likes', { max_usage_per_insurance_year: 200 }, 'Unlimited'],
])('a discount says what it is worth: %s', (_name, discount, worth) => {
  // Three names compete for the label. The expected one is the service's own proactive_title, not
  // name, and not the translation '-'.
  const service = { id: 1, name: 'Vet', proactive_title: 'Vet call', service_translation: { proactive_title: '-' } }
  // The type 'usage' comes before the spread, so the percentage rows override it and the last two
  // keep it.
  const discounts = [{ discount_type: 'usage', ...discount, services: [service] }]
  render(<MembershipCard partner={aPartner({ discounts })} />)
  // textContent joins key and value without a space, hence 'Vet call20% discount' for the second
  // row.
  expect(screen.getByTestId('MembershipCardDetail-service-1').textContent).toBe(`Vet call${worth}`)
})

// The single letter 'r' finds nothing although 'Riding Club' contains it, and 'RID' shows that
// case doesn't matter.
test.each([
  ['r', []],
  ['RID', [1]],
  ['hippique', [2]],
  ['stable', []],
])('organisations are found by the title that is shown: %s', (typed, ids) => {
  // The empty title makes the first partner go by its name. The second goes by its translated
  // title, which is why 'stable' finds nothing.
  const partners = [
    aPartner({ id: 1, translations: { title: '' } }),
    aPartner({ id: 2, name: 'Stable', translations: { title: 'Club hippique' } }),
  ]
  expect(findPartners(partners, typed).map(({ id }) => id)).toEqual(ids)
})

const PATH = '/api/v2/partners/membership'

/**
 * Routes are given from the bottom of the stack to the top, and screens from elsewhere are
 * replaced by plain ones.
 */
const open = (answers: Answers, ...routes: Parameters<typeof openScreens>[1]) => {
  // The spread makes a new object, and that one is both served and returned. A test has to assign
  // to the returned answers; changing the object it passed in has no effect.
  const given = { 'GET /api/v2/user': { data: mockUser }, ...answers }
  const requests = fakeService(given)
  const store = createServiceStore(onboardingFlowSliceReducer)
  openScreens([...plainScreens('TabNavigator', 'Alert', 'AccountCompletedScreen'), ...MembershipRoutes], routes, store)
  return { answers: given as Answers, requests, store }
}

/**
 * Waits for the button to appear, so it can follow directly on a step that loads something.
 */
const press = async (testID: string) => {
  const button = await screen.findByTestId(testID)
  await act(() => Promise.resolve()) // a button that was just enabled takes no press yet
  fireEvent.click(button)
}

// A 500 offers a retry, whereas a 404 is how the service says that the owner has no memberships.
test('a list that could not be loaded is not taken for an empty one', async () => {
  const { answers } = open({ [`GET ${PATH}`]: 500 }, 'MembershipsManagementScreen')
  const retry = await screen.findByTestId('MembershipsManagementScreenRetry')
  answers[`GET ${PATH}`] = 404
  fireEvent.click(retry)
  await screen.findByText(/^You currently have no memberships/)
})

// The route beneath is given so that there is somewhere to go back to once the empty list has
// come.
test('organisations that could not be loaded are asked for again; a market without any leads back', async () => {
  const { answers } = open({ 'GET /api/v2/partners': 500 }, 'TabNavigator', 'AddMembershipOrganisationScreen')
  const retry = await screen.findByTestId('MembershipOrganisationsRetry')
  answers['GET /api/v2/partners'] = { partners: [] }
  fireEvent.click(retry)
  await press('TryAgainButton')
  await waitFor(() => expect(openRoutes()).toEqual(['TabNavigator']))
})

// The organisation is the only route here, so without the skip button a failure would be a dead
// end in the sign-up.
test('whom a link has led to an organisation that cannot be loaded may go on without it', async () => {
  const params = { partnerId: 7, flow: 'sign-up' } as const
  const route = { name: 'AddMembershipSelectedOrganizationScreen', params } as const
  open({ [`GET ${PATH}`]: 404, 'GET /api/v2/partners/single/7': 500 }, route)
  await screen.findByTestId('MembershipOrganisationRetry')
  await press('SkipButton')
  await waitFor(() => expect(openRoutes()).toEqual(['AccountCompletedScreen']))
})

test('an organisation stays on its screen while an owner without memberships is asked about anew', async () => {
  const params = { partnerId: 7, flow: 'simple' } as const
  const given = { [`GET ${PATH}`]: 404, 'GET /api/v2/partners/single/7': { data: aPartner() } }
  const { answers, requests, store } = open(given, { name: 'AddMembershipSelectedOrganizationScreen', params })
  await screen.findByTestId('ContinueButton')
  // Counted after the screen has settled, so that the refetch below shows up as exactly one more
  // request.
  const asked = requests.length
  // A promise that never settles holds the refetch open while the screen is looked at.
  answers[`GET ${PATH}`] = new Promise(() => {})
  act(() => void store.dispatch(membershipApi.util.invalidateTags([{ type: 'Memberships', id: 'LIST' }])))
  await waitFor(() => expect(requests).toHaveLength(asked + 1))
  expect(screen.queryByTestId('ContinueButton')).toBeTruthy()
})

// The list is swapped between the two presses, so what is fetched after the removal holds 71 in
// place of 70, and the title must still read 'Mine'.
test('a membership stays on its screen while it is removed, also when the service then brings another one', async () => {
  const own = aMembership({ title: 'Mine' })
  const { answers } = open({ [`GET ${PATH}`]: { data: [own] }, [`DELETE ${PATH}`]: {} }, 'TabNavigator', {
    name: 'MembershipScreen',
    params: { membershipId: own.id },
  })
  await press('DeleteMembershipButton')
  answers[`GET ${PATH}`] = { data: [aMembership({ id: 71, title: 'Another' })] }
  await press('DeleteMembershipConfirmButton')
  await screen.findByTestId('DeleteMembershipSuccessMessage')
  fireEvent.click(screen.getByTestId('DeleteMembershipModalBackdrop'))
  expect(screen.getByTestId('PartnerName').textContent).toBe('Mine')
  // Leaving may take longer than the one second that waitFor allows by default.
  await waitFor(() => expect(openRoutes()).toEqual(['TabNavigator']), { timeout: 3000 })
})

// The list fails from the start, so the accepted code has to lead on to the details screen by
// itself, where a retry then brings the membership.
test('a code with a space is not sent; one that was accepted leads on, whatever fails afterwards', async () => {
  const { answers, requests } = open(
    { [`GET ${PATH}`]: 500, [`POST ${PATH}`]: { data: aMembership() } },
    {
      name: 'AddMembershipCodeScreen',
      params: { partnerId: 7, codeType: 'badge', flow: 'sign-up' },
    },
  )
  const type = async (text: string) =>
    fireEvent.change(await screen.findByTestId('IdentifierInput'), { target: { value: text } })
  await type('ab-1 ')
  await press('ContinueButton')
  // Waiting for the invalid mark proves that the press was handled before the absence of a POST is
  // checked.
  await waitFor(() => expect(screen.getByTestId('IdentifierInput').getAttribute('aria-invalid')).toBe('true'))
  expect(requests.filter(({ method }) => method === 'POST')).toEqual([])

  await type('ab-1')
  await press('ContinueButton')
  await screen.findByTestId('AddedMembershipDetailsRetry')
  answers[`GET ${PATH}`] = { data: [aMembership()] }
  await press('AddedMembershipDetailsRetry')
  await screen.findByText('Riding Club')
})

// The POST answers 409 and the DELETE 404, yet both must end in success. The typed 'AB-1' also has
// to count as the listed 'ab-1', so case is ignored.
test('what was added or removed before, though the answer got lost, counts as done', async () => {
  const params = { partnerId: 7, codeType: 'badge', flow: 'simple' } as const
  const { answers } = open(
    { [`GET ${PATH}`]: { data: [aMembership()] }, [`POST ${PATH}`]: 409, [`DELETE ${PATH}`]: 404 },
    'TabNavigator',
    { name: 'MembershipScreen', params: { membershipId: 70 } },
    { name: 'AddMembershipCodeScreen', params },
  )
  fireEvent.change(await screen.findByTestId('IdentifierInput'), { target: { value: 'AB-1' } })
  await press('ContinueButton')
  await screen.findByText('Membership added')
  // From here on the list agrees with the refused DELETE: the membership is gone.
  answers[`GET ${PATH}`] = 404
  await press('DeleteMembershipButton')
  await press('DeleteMembershipConfirmButton')
  await screen.findByTestId('DeleteMembershipSuccessMessage')
})

// The same code is sent twice: the 500 must leave no error text, while the 422 must bring it up.
test('a code is called wrong when the service refuses it, not when the service fails', async () => {
  const params = { partnerId: 7, codeType: 'badge', flow: 'simple' } as const
  const { answers, requests } = open(
    { [`GET ${PATH}`]: 404, [`POST ${PATH}`]: 500 },
    { name: 'AddMembershipCodeScreen', params },
  )
  const send = async () => {
    fireEvent.change(await screen.findByTestId('IdentifierInput'), { target: { value: 'ab-1' } })
    await press('ContinueButton')
  }
  await send()
  // Without this wait the missing error text would prove nothing, as the request might not have
  // been sent yet.
  await waitFor(() => expect(requests.some(({ method }) => method === 'POST')).toBe(true))
  await screen.findByTestId('IdentifierInput')
  expect(screen.queryByTestId('SubmissionErrorText')).toBeNull()
  answers[`POST ${PATH}`] = 422
  await send()
  await screen.findByTestId('SubmissionErrorText')
})
