import { act, fireEvent, renderHook, screen } from '@testing-library/react'
import { openRoutes, openScreens, plainScreens } from '../fixtures'
import { goBack, navigate, navigationRef, resetToHome, startFrom } from '../root-navigation'
import type { RouteEntry } from '../route-entry'
import { Alert } from './alert'
import { Confirm } from './confirm'
import { NetworkErrorDialog, ServerUnreachableDialog } from './failure-dialogs'
import { useGlobalDialog } from './use-dialog'

const { showAlert, showConfirm } = renderHook(useGlobalDialog).result.current

const routes: RouteEntry[] = [
  ...plainScreens('TabNavigator', 'EditAccountScreen', 'VideoRoom', 'BottomSheet'),
  { name: 'Alert', component: Alert },
  { name: 'Confirm', component: Confirm },
  { name: 'NetworkErrorDialog', component: NetworkErrorDialog },
  { name: 'ServerUnreachableDialog', component: ServerUnreachableDialog },
]

const pass = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds))

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

test('a notice closes by itself, also below a screen that has opened since', () => {
  openScreens(routes, ['TabNavigator'])
  act(() => showAlert({ title: 'Saved' }))
  act(() => navigate('EditAccountScreen'))
  pass(1499)
  expect(openRoutes()).toEqual(['TabNavigator', 'Alert', 'EditAccountScreen'])
  pass(1)
  expect(openRoutes()).toEqual(['TabNavigator', 'EditAccountScreen'])
})

test('a notice that is still open takes the next texts and their whole time', () => {
  openScreens(routes, ['TabNavigator'])
  act(() => showAlert({ title: 'Saved' }))
  pass(1000)
  act(() => showAlert({ title: 'Removed' }))
  pass(1000)
  expect(screen.getByText('Removed')).toBeTruthy()
  act(() => showAlert({ title: 'Saved again', closeDelayMs: 2000 }))
  pass(1999)
  expect(screen.getByText('Saved again')).toBeTruthy()
  pass(1)
  expect(openRoutes()).toEqual(['TabNavigator'])
})

test('an answer leads on from the screen below the question', () => {
  jest.spyOn(console, 'warn').mockImplementation() // the library's word on functions in parameters
  openScreens(routes, ['TabNavigator'])
  const onPrimaryButtonPress = () => navigate('EditAccountScreen')
  act(() => showConfirm({ title: 'Sure?', message: '', buttonText: 'Yes', onPrimaryButtonPress }))
  fireEvent.click(screen.getByText('Yes'))
  expect(openRoutes()).toEqual(['TabNavigator', 'EditAccountScreen'])
})

test('a dialog that is all there is leads to the tabs', () => {
  openScreens(routes, ['NetworkErrorDialog'])
  fireEvent.click(screen.getByText('OK'))
  expect(openRoutes()).toEqual(['TabNavigator'])
})

test('failures that alternate are told once each, and stay in sight whichever screen comes next', () => {
  openScreens(routes, ['TabNavigator'])
  const fail = () => {
    act(() => navigate('ServerUnreachableDialog'))
    act(() => navigate('NetworkErrorDialog'))
  }
  fail()
  fail()
  expect(openRoutes()).toEqual(['TabNavigator', 'ServerUnreachableDialog', 'NetworkErrorDialog'])
  const notices = ['ServerUnreachableDialog', 'NetworkErrorDialog']
  act(() => navigate('EditAccountScreen'))
  fail()
  expect(openRoutes()).toEqual(['TabNavigator', 'EditAccountScreen', ...notices])
  act(() => navigate('TabNavigator'))
  expect(openRoutes()).toEqual(['TabNavigator', ...notices])
  act(() => startFrom('EditAccountScreen'))
  expect(openRoutes()).toEqual(['EditAccountScreen', ...notices])
  act(() => navigate('VideoRoom', { appointmentId: 7 } as never))
  expect(openRoutes()).toEqual(['EditAccountScreen', ...notices, 'VideoRoom'])
})

test('a step back leaves the screen below an unread notice', () => {
  openScreens(routes, ['TabNavigator', 'EditAccountScreen'])
  act(() => navigate('NetworkErrorDialog'))
  act(() => goBack())
  expect(openRoutes()).toEqual(['TabNavigator', 'NetworkErrorDialog'])
})

test('what opens while the vet is talking lies below the room, and dialogs above it', () => {
  openScreens(routes, ['TabNavigator', 'VideoRoom'])
  act(() => navigate('EditAccountScreen'))
  act(() => navigate('BottomSheet', {} as never))
  act(() => showConfirm({ title: 'Sure?', message: '', buttonText: 'Yes' }))
  expect(openRoutes()).toEqual(['TabNavigator', 'EditAccountScreen', 'BottomSheet', 'VideoRoom', 'Confirm'])
  act(() => resetToHome())
  expect(openRoutes()).toEqual(['TabNavigator', 'VideoRoom', 'Confirm'])
})

test('a dialog goes with its screen, and comes back with it', () => {
  openScreens(routes, ['TabNavigator'])
  act(() => showConfirm({ title: 'Sure?', message: '', buttonText: 'Yes', secondaryButtonText: 'No' }))
  act(() => navigate('EditAccountScreen'))
  expect(screen.queryByText('Sure?')).toBeNull()
  act(() => navigationRef.goBack())
  expect(screen.getByText('Sure?')).toBeTruthy()
})
