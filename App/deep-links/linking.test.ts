import { COUNTRY_DETAILS } from '~/packages/constants'
import { clearCountrySelection, setCountry } from '~/packages/service-access'
import { store } from '../store/store'
import { getStateFromPath } from './linking'
import { pathOfLink } from './path-of-link'
import {
  getHealthToolStateFromPath,
  getHomeSelectNewAnimalStateFromPath,
  isHealthToolPath,
  isHomeSelectNewAnimalPath,
} from './special-paths'

test.each([
  ['quilmar://appointments/12?caseId=34', 'appointments/12?caseId=34'],
  ['https://www.quilmar.example/se/invitecode/AB12', '/se/invitecode/AB12'],
  ['https://quilmar.example.evil.example/home', undefined],
  ['http://www.quilmar.example/home', undefined],
  ['https://evil.example/?next=quilmar://home', undefined],
])('%s leads to %s', (link, path) => {
  expect(pathOfLink(link)).toBe(path)
})

test('only digits name a pet', () => {
  expect(isHomeSelectNewAnimalPath('/home/selectedanimal/42')).toBe(true)
  expect(isHomeSelectNewAnimalPath('home/selectedanimal/x')).toBe(false)
  expect(getHomeSelectNewAnimalStateFromPath('home/selectedanimal/42')).toMatchObject({
    routes: [{ name: 'TabNavigator', state: { routes: [{ params: { initialSelectedPetId: 42 } }] } }],
  })
})

test('a health check opens for the tools that ask questions', () => {
  expect(isHealthToolPath('animals/7/health-tools/heartworm')).toBe(false)
  expect(isHealthToolPath('/animals/7/health-tools/body_condition')).toBe(true)
  expect(getHealthToolStateFromPath('/animals/7/health-tools/body_condition')).toMatchObject({
    routes: [{ params: { animalId: 7, tool: 'body_condition' } }],
  })
})

test('without a market a link leads to the choice of one; the page’s own address leads nowhere', () => {
  store.dispatch(clearCountrySelection())
  expect(getStateFromPath('home')?.routes).toMatchObject([{ name: 'CountryList' }])
  store.dispatch(setCountry(COUNTRY_DETAILS.NO))
  expect(getStateFromPath('home')?.routes).toMatchObject([{ name: 'TabNavigator' }])
  expect(getStateFromPath('/')).toBeUndefined()
})
