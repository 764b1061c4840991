import { act, screen } from '@testing-library/react'
import i18n from '~/packages/localisation'
import { navigationRef } from '~/packages/navigation'
import { openScreens, plainScreens } from '~/packages/navigation/fixtures'
import { WelcomeDialog } from './welcome-dialog'

beforeAll(() => i18n.changeLanguage('en_US'))

test('the greeting waits while a call or anything else stands above Home', async () => {
  openScreens([{ name: 'TabNavigator', component: WelcomeDialog }, ...plainScreens('VideoRoom')], ['TabNavigator'])
  expect(await screen.findByTestId('HomeWelcomeDialog')).toBeTruthy()
  act(() => navigationRef.navigate('VideoRoom' as never))
  expect(screen.queryByTestId('HomeWelcomeDialog')).toBeNull()
  act(() => navigationRef.goBack())
  expect(screen.getByTestId('HomeWelcomeDialog')).toBeTruthy()
})
