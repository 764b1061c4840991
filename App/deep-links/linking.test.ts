/*
 * Checks how paths become navigation states: those of the table through the library's own parser,
 * the special ones through their pairs of test and builder, and the whole way through
 * `getStateFromPath`. The first cases call the parser directly, so neither the market nor the
 * filtering of the query plays a part in them. The last test works on the shared store and has to
 * clear the market before it sets one, because ordinary paths are read differently without it.
 */
import { getStateFromPath as parsePath } from '@react-navigation/native'
import { COUNTRY_DETAILS } from '~/packages/constants'
import { clearCountrySelection, setCountry } from '~/packages/service-access'
import { store } from '../store/store'
import { linkedPaths } from './linked-paths'
import { getStateFromPath } from './linking'
import { pathTable } from './path-table'
import {
  getHealthToolStateFromPath,
  getHomeSelectNewAnimalStateFromPath,
  getWeightTrackerStateFromPath,
  isHealthToolPath,
  isHomeSelectNewAnimalPath,
  isWeightTrackerPath,
} from './special-paths'

test.each([
  ['animals/5/parents', 'AnimalParentsScreen', { animalId: 5 }],
  ['services/3/752', 'ServiceDetailsScreen', { serviceId: 3, countryId: '752' }],
  ['appointments/12?caseId=34', 'CaseDetails', { appointmentId: 12, caseId: 34 }],
  ['appointments/12/details', 'CaseAppointmentDetails', { appointmentId: 12 }],
  ['se/invitecode/AB12', 'InvitationReceivedScreen', { countryCode: 'se', inviteCode: 'AB12' }],
  ['animal/x', undefined, undefined],
])('%s leads to %s', (path, name, params) => {
  // `animal/x` fits no pattern, as the table takes only digits there. The parser then gives
  // undefined, and the empty list leaves `route` undefined, which is what the last row expects.
  const [route] = parsePath(path, { screens: pathTable })?.routes ?? []
  expect(route?.name).toBe(name)
  expect(route?.params).toEqual(params)
})

test('a phone opens the links of the application, and leaves the other pages of the web site to the browser', () => {
  // A path is cut at its first parameter: `animals/:animalId(\\d+)/parents` leaves `animals/`,
  // which ends in a slash and so becomes a prefix. `home` has no parameter and has to match
  // exactly.
  expect(linkedPaths).toEqual(
    expect.arrayContaining([
      { pathPrefix: '/animals/' },
      { path: '/home' },
      { pathPrefix: '/home/selectedanimal/' },
      { path: '/check-in' },
      { pathPattern: '/..*/invitecode/..*' },
    ]),
  )
})

test('only digits name a pet', () => {
  expect(isHomeSelectNewAnimalPath('/home/selectedanimal/42')).toBe(true)
  expect(isHomeSelectNewAnimalPath('home/selectedanimal/4x')).toBe(false)
  expect(getHomeSelectNewAnimalStateFromPath('home/selectedanimal/42')).toMatchObject({
    routes: [{ name: 'TabNavigator', state: { routes: [{ params: { initialSelectedPetId: 42 } }] } }],
  })
})

test('a health check opens for the tools that ask questions, the weight tracker by itself', () => {
  // The path has the right form, but `heartworm` is not among `QuestionnaireHealthTools`.
  expect(isHealthToolPath('animals/7/health-tools/heartworm')).toBe(false)
  expect(isHealthToolPath('/animals/7/health-tools/body_condition')).toBe(true)
  expect(getHealthToolStateFromPath('/animals/7/health-tools/body_condition')).toMatchObject({
    routes: [{ params: { animalId: 7, tool: 'body_condition' } }],
  })
  expect(isWeightTrackerPath('animals/7/health-tools/weight_tracker')).toBe(true)
  expect(getWeightTrackerStateFromPath('animals/7/health-tools/weight_tracker')).toMatchObject({
    routes: [{ params: { animalId: 7, isOnboarding: false, editMode: true } }],
  })
})

test('without a market a link leads to the choice of one; of its query nothing unknown reaches a screen', () => {
  store.dispatch(clearCountrySelection())
  expect(getStateFromPath('home')?.routes).toMatchObject([{ name: 'CountryList' }])
  store.dispatch(setCountry(COUNTRY_DETAILS.NO))
  // The parser's note of the path must be gone from the inner route too: a leftover `path: 'home'`
  // would fail this comparison.
  expect(getStateFromPath('home')).toEqual({
    routes: [{ name: 'TabNavigator', state: { routes: [{ name: 'Home' }] } }],
  })
  // With a market set, the path keeps its page and at most a `caseId` of digits, so this
  // `deeplinkRedirect` never becomes a parameter.
  expect(getStateFromPath('countrypicker?deeplinkRedirect=x')?.routes[0]?.params).toBeUndefined()
  expect(getStateFromPath('/')).toBeUndefined()
})
