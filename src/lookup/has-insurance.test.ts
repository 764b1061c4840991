import { CA_COUNTRY_ID, UK_COUNTRY_ID } from '~/packages/constants'
import { hasInsurance } from './has-insurance'

test.each([
  ['no insurer', null, UK_COUNTRY_ID, false],
  ['an insurer without an id', { id: 0, name: '' }, UK_COUNTRY_ID, false],
  ['the insurer that stands for none', { id: 2, name: 'No insurance' }, UK_COUNTRY_ID, false],
  ['the same id where it is an insurer', { id: 2, name: 'Heartland' }, CA_COUNTRY_ID, true],
  ['an insurer', { id: 7, name: 'Heartland' }, UK_COUNTRY_ID, true],
])('a pet with %s', (_name, insuranceCompany, countryId, isInsured) => {
  expect(hasInsurance({ insuranceCompany }, countryId)).toBe(isInsured)
})
