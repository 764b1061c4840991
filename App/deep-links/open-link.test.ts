/*
 * Checks which screens `getInitialLinkState` opens at the start. The first test takes the link
 * from the browser's address, the second passes it as an argument. The market that the first test
 * sets stays in the store, and the second relies on it: without one, its path would lead to the
 * choice of a market.
 */
import { COUNTRY_DETAILS } from '~/packages/constants'
import { setCountry } from '~/packages/service-access'
import { store } from '../store/store'
import { getInitialLinkState } from './open-link'

test('a visitor keeps the link that opened the application through the sign-in, an owner is led to it', () => {
  history.replaceState(null, '', '/?link=quilmar://home')
  store.dispatch(setCountry(COUNTRY_DETAILS.NO))

  expect(getInitialLinkState('CountryList')).toEqual({
    routes: [{ name: 'CountryList', params: { deeplinkRedirect: 'quilmar://home' } }],
  })
  expect(getInitialLinkState('TabNavigator')).toMatchObject({
    routes: [{ name: 'TabNavigator', state: { routes: [{ name: 'Home' }] } }],
  })
})

test('beneath a dialog that a link opens lies the first screen', () => {
  expect(getInitialLinkState('TabNavigator', 'quilmar://add-membership/3')).toMatchObject({
    routes: [{ name: 'TabNavigator' }, { name: 'MembershipPreselectedPartnerCheck', params: { partnerId: 3 } }],
  })
})
