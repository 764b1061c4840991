/*
 * Checks from which open screens a check-in may start. The stacks are made of plain screens, and
 * the store stays in its initial state, so the routes alone decide between the cases.
 */
import { openScreens, plainScreens } from '~/packages/navigation/fixtures'
import type { ScreenName } from '~/packages/navigation'
import { callSliceReducer } from '~/src/consultation'
import { configureStore } from '@reduxjs/toolkit'
import { checkinFlowReducer } from './checkin-flow-slice'
import { mayOpenCheckin } from './may-open-checkin'

// Routes are listed from the bottom up. In the payment case the link's screen on top is allowed,
// but the payment below it still forbids the check-in.
test.each<[string, ScreenName[], boolean]>([
  ['on a case', ['TabNavigator', 'CaseDetails'], true],
  ['on a case, below a notice', ['TabNavigator', 'CaseDetails', 'NetworkErrorDialog'], true],
  ['on another screen, below a notice', ['TabNavigator', 'CountryList', 'NetworkErrorDialog'], false],
  ['above a question', ['TabNavigator', 'CaseDetails', 'Confirm'], false],
  ['asked for by a link', ['TabNavigator', 'CountryList', 'CheckinFlowDeeplink'], true],
  ['asked for again, below a notice', ['CountryList', 'CheckinFlowDeeplink', 'ServerUnreachableDialog'], true],
  ['during a payment', ['SingleConsultationPaymentScreen', 'CheckinFlowDeeplink'], false],
])('a check-in opens %s: %s', (_name, open, expected) => {
  // Both slices are needed, since `mayOpenCheckin` also asks for an answered call and an active
  // check-in.
  const store = configureStore({ reducer: { call: callSliceReducer, checkinFlow: checkinFlowReducer } })
  openScreens(plainScreens(...open), open, store)
  expect(mayOpenCheckin(store.getState())).toBe(expected)
})
