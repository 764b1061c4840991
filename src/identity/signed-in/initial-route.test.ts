import { findOnboardingRoute, type OwnerProfile } from './initial-route'

const complete = {
  userFirstName: 'Ada',
  userLastName: 'Berg',
  userPhoneNumber: '+14165550123',
  userAddress: '1 Main St',
  userCity: 'Toronto',
  userPostalCode: 'M5V 1A1',
  userProvince: 'ON',
}
const anOwner = (missing: Partial<OwnerProfile> = {}) => ({
  currentInitialRoute: 'TabNavigator',
  ...complete,
  ...missing,
})

test.each([
  ['flow_1', { userLastName: '' }, 'AccountCompletionScreen'],
  ['flow_1', { userLastName: '', currentInitialRoute: 'AccountCompletionScreen' }, undefined],
  ['flow_1', { userPhoneNumber: '' }, undefined],
  ['flow_2', { userFirstName: '', userPhoneNumber: '' }, 'AccountCompletionScreen'],
  ['flow_2', { userPhoneNumber: '' }, 'AddPhoneNumberScreen'],
  ['flow_2', { userPostalCode: '' }, 'AddressCaptureScreen'],
  ['flow_2', {}, undefined],
] as const)('%s with %j leads to %s', async (flow, missing, route) => {
  expect(await findOnboardingRoute(flow, anOwner(missing), () => Promise.reject(new Error()))).toBe(route)
})

test.each([
  ['insured with the firm', [{ insuranceCompany: { name: 'Grelland Pet Insurance' } }], undefined],
  ['insured elsewhere', [{ insuranceCompany: { name: 'Other' } }, { insuranceCompany: null }], 'PartnerLookupForm'],
  ['without pets', [], 'PartnerLookupForm'],
])('an owner %s', async (_name, pets, route) => {
  expect(await findOnboardingRoute('flow_3', anOwner(), () => Promise.resolve(pets))).toBe(route)
})
