import { act } from '@testing-library/react'
import { openRoutes, openScreens, plainScreens } from './fixtures'
import { closeScreen, goBack, navigate, navigationRef } from './root-navigation'

const screens = plainScreens('TabNavigator', 'CaseDetails', 'RatingComment', 'VideoRoom')

test('what is asked for while the application starts opens once it has started, the last wish alone', () => {
  navigate('VideoRoom')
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
    () => goBack({ name: 'VideoRoom' }),
    ['TabNavigator', 'CaseDetails', 'RatingComment', 'VideoRoom'],
  ],
  ['back to nowhere', () => goBack({ name: '' as 'VideoRoom' }), ['TabNavigator']],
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
