import { act } from '@testing-library/react'
import { openRoutes, openScreens, plainScreens } from './fixtures'
import { closeScreen, goBack, goOnTo, navigate, navigationRef, resetToHome, startFrom } from './root-navigation'

const screens = plainScreens('TabNavigator', 'CaseDetails', 'RatingComment', 'CountryList')

test('what is asked for while the application starts opens once it has started, the last wish alone', () => {
  navigate('CountryList')
  navigate('CaseDetails', { caseId: 7 })
  openScreens(screens, ['TabNavigator'])
  expect(openRoutes()).toEqual(['TabNavigator', 'CaseDetails'])
  expect(navigationRef.getCurrentRoute()?.params).toEqual({ caseId: 7 })
})

test.each([
  ['one step back', () => goBack(), ['TabNavigator', 'CaseDetails']],
  [
    'back to an open screen',
    () => goBack({ name: 'CaseDetails', navigateFromState: true }),
    ['TabNavigator', 'CaseDetails'],
  ],
  [
    'back to a screen that is not open',
    () => goBack({ name: 'CountryList' }),
    ['TabNavigator', 'CaseDetails', 'RatingComment', 'CountryList'],
  ],
  ['back to nowhere', () => goBack({ name: '' as 'CountryList' }), ['TabNavigator']],
  ['closing', closeScreen, ['TabNavigator']],
])('%s', (_name, leave, left) => {
  openScreens(screens, ['TabNavigator', 'CaseDetails', 'RatingComment'])
  act(leave)
  expect(openRoutes()).toEqual(left)
})

test.each([
  ['going back', () => goBack()],
  ['closing', closeScreen],
])('%s from the only screen leads to the tabs', (_name, leave) => {
  openScreens(screens, ['CaseDetails'])
  act(leave)
  expect(openRoutes()).toEqual(['TabNavigator'])
})

test.each([
  ['on to the next screen', () => goOnTo('CountryList'), ['TabNavigator', 'CaseDetails', 'CountryList']],
  ['on to a screen that is still to come', () => goOnTo('SelectSlot'), ['TabNavigator']],
  ['afresh from a screen', () => startFrom('CountryList'), ['CountryList']],
])('the road leads %s', (_name, lead, left) => {
  openScreens(screens, ['TabNavigator', 'CaseDetails'])
  act(lead)
  expect(openRoutes()).toEqual(left)
})

test('the way home can name a tab', () => {
  openScreens(screens, ['CaseDetails'])
  act(() => resetToHome('Cases'))
  expect(navigationRef.getRootState()?.routes).toMatchObject([{ name: 'TabNavigator', params: { screen: 'Cases' } }])
})
