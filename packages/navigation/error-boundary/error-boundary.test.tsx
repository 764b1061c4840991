import { act, fireEvent, screen } from '@testing-library/react'
import { userToken } from '~/packages/service-access'
import { openRoutes, openScreens, plainScreens } from '../fixtures'
import { navigationRef } from '../root-navigation'
import { withErrorBoundary } from './error-boundary'

const Failing = () => {
  throw new Error('no pet')
}

test.each([
  ['the screen before it', '', ['TabNavigator', 'CaseDetails'], ['TabNavigator']],
  ['the tabs, when it is all there is', 'secret', ['CaseDetails'], ['TabNavigator']],
  ['the welcome screen, for a visitor', '', ['CaseDetails'], ['WelcomeScreen']],
])('"Try again" on a screen that cannot be drawn leads to %s', async (_name, token, open, left) => {
  jest.spyOn(console, 'error').mockImplementation()
  await userToken.set(token)
  openScreens(
    [...plainScreens('TabNavigator', 'WelcomeScreen'), { name: 'CaseDetails', component: withErrorBoundary(Failing) }],
    ['TabNavigator'],
  )
  act(() => navigationRef.resetRoot({ routes: open.map(name => ({ name })) }))
  fireEvent.click(screen.getByTestId('TryAgainButton'))
  await act(() => Promise.resolve())
  expect(openRoutes()).toEqual(left)
})
