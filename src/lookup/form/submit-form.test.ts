import type { IdentityField, InsurancePartner } from '../lookup-records'
import { startingValues, type LookupFormValues } from './form-values'
import { readKnownHolder } from './known-holder'
import { submitForm } from './submit-form'

const owner = {
  firstName: 'Ada',
  lastName: 'Berg',
  email: 'ada@example.com',
  emailVerified: true,
  phoneNumber: { countryCode: '44', number: '7400123456', e164: '447400123456' },
  phoneVerified: true,
}
const partner: InsurancePartner = {
  id: 303,
  insurance: { id: 1, partner_id: 303, name: 'Highland', logoUrl: '' },
  hasActiveIntegration: true,
}

const submit = async (
  requiredFields: IdentityField[],
  typed: Partial<LookupFormValues> = {},
  selectedPartner = partner,
  error?: unknown,
) => {
  const navigation = { dispatch: jest.fn(), navigate: jest.fn(), addListener: jest.fn(), isFocused: () => true }
  const addInsurance = jest.fn().mockResolvedValue({ error })
  const values = { ...startingValues(owner), ...typed }
  const params = { animalId: 7, partnerId: 303 }
  await submitForm({ values, requiredFields, selectedPartner, user: owner, navigation, params, addInsurance })
  const [action] = (navigation.dispatch.mock.calls[0] ?? []) as { payload: { name: string; params: object } }[]
  return { ...action?.payload, opened: navigation.navigate.mock.calls, added: addInsurance.mock.calls }
}

test.each<[string, IdentityField[], Partial<LookupFormValues>, string]>([
  ['neither is asked for', ['lastName'], { email: 'other@example.com' }, 'InsuranceLookup'],
  ['the address is the owner’s', ['email'], { email: ' ADA@example.com ' }, 'InsuranceLookup'],
  ['the address is new', ['email'], { email: 'other@example.com' }, 'EmailVerification'],
  ['the number is the owner’s', ['email', 'mobilePhone'], { email: 'other@example.com' }, 'InsuranceLookup'],
  [
    'the number is the owner’s, written as it is dialled',
    ['mobilePhone'],
    { phoneNumber: '07400123456' },
    'InsuranceLookup',
  ],
  ['the number is new', ['email', 'mobilePhone'], { phoneNumber: '7400999999' }, 'PhoneVerification'],
])('when %s, the next step is right', async (_name, fields, typed, name) => {
  expect(await submit(fields, typed)).toMatchObject({ name })
})

test('the insurer hears of the birthday that it knows, in every time zone, and of the whole number', async () => {
  const known = readKnownHolder({ dob: '1988-04-12T00:00:00Z', phone_number: '447400123456', first_name: null })
  expect(await submit(['dateOfBirth'], known)).toMatchObject({
    params: { lookupData: { firstName: 'Ada', dateOfBirth: '1988-04-12', mobilePhone: '447400123456' } },
  })
  expect(readKnownHolder({ dob: 'unknown', phone_number: '12' })).toEqual({})
})

test('only a policy number that was taken leads on', async () => {
  const byNumber = { ...partner, hasActiveIntegration: false, policyNumberRequired: true }
  const taken = await submit([], { policyNumber: ' GM-1 ' }, byNumber)
  expect(taken.added).toEqual([[{ animalId: 7, partnerId: 303, policyNumber: 'GM-1' }]])
  expect(taken.opened.map(([name]) => name as string)).toEqual(['AnimalCreatedScreen', 'Alert'])
  expect((await submit([], { policyNumber: 'GM-2' }, byNumber, { status: 422 })).opened).toEqual([])
})
