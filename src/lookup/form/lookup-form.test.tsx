/*
 * Checks that the lookup form can't be sent too early or with a blank field, using one insurer
 * that asks for a postal code alone.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react'
import i18n from '~/packages/localisation'
import { openRoutes, openScreens, plainScreens } from '~/packages/navigation/fixtures'
import { createServiceStore, fakeService, mockUser } from '~/packages/service-access/fixtures'
import { LookupForm } from './lookup-form'

const insurer = { id: 9, insurance: { partner_id: 9, name: 'Heartwell', logoUrl: '' }, hasActiveIntegration: true }

beforeAll(() => i18n.changeLanguage('en_GB'))
afterEach(() => jest.restoreAllMocks())

test('nothing is asked of the insurer before the fields are there, nor while one of them is empty', async () => {
  // The placeholder is replaced at once, since a promise runs its function when it is created.
  // Calling answer later lets the validation request finish at a moment that the test chooses.
  let answer = (_known: object) => {}
  fakeService({
    'GET /api/v2/user': { data: mockUser.USER },
    'GET /api/v2/partners': { partners: [{ ...insurer, validationAttributes: { postalCode: true } }] },
    'GET /api/v2/partners/9/policy/validation': new Promise(resolve => (answer = resolve)),
  })
  openScreens(
    [{ name: 'LookupForm', component: LookupForm }, ...plainScreens('InsuranceLookup')],
    [{ name: 'LookupForm', params: { animalId: 7, partnerId: 9 } }],
    createServiceStore(),
  )
  const next = await screen.findByTestId('NextButton')
  // Pressed while the validation is still unanswered, so no field is there to fill in yet.
  fireEvent.click(next)
  answer({})
  const postalCode = await screen.findByTestId('postalCodeInput')
  // Blanks alone must count as empty, though the value isn't an empty string.
  fireEvent.change(postalCode, { target: { value: '  ' } })
  fireEvent.click(next)
  await waitFor(() => expect(postalCode.getAttribute('aria-invalid')).toBe('true'))
  // Covers both presses so far: neither has opened the lookup.
  expect(openRoutes()).toEqual(['LookupForm'])

  // A real postal code lets the same button through, which shows that the blank alone held it
  // back.
  fireEvent.change(postalCode, { target: { value: 'EH1 1AA' } })
  fireEvent.click(next)
  await waitFor(() => expect(openRoutes()).toEqual(['LookupForm', 'InsuranceLookup']))
})
