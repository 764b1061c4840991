/*
 * Opens a screen, moves to a dialog and to another screen and back, and logs each run and clean-up
 * of a visit effect.
 */
import { act } from '@testing-library/react'
import { useCallback } from 'react'
import { openScreens, plainScreens } from './fixtures'
import { goBack, navigate } from './root-navigation'
import { useVisitEffect } from './use-visit-effect'

test('a screen loads when it is opened and when it is returned to, but not after a dialog', () => {
  const seen: string[] = []
  // The effect is kept by useCallback: a new function at a render would clean up and run again.
  const Home = () => {
    useVisitEffect(
      useCallback(() => {
        seen.push('came')
        return () => void seen.push('left')
      }, []),
    )
    return null
  }
  openScreens(
    [{ name: 'TabNavigator', component: Home }, ...plainScreens('EditAccountScreen', 'ServerUnreachableDialog')],
    ['TabNavigator'],
  )
  act(() => navigate('ServerUnreachableDialog'))
  act(() => goBack())
  expect(seen).toEqual(['came'])
  act(() => navigate('ServerUnreachableDialog'))
  // This time the owner leaves for a real screen with the dialog still open, so the clean-up runs
  // once.
  act(() => navigate('EditAccountScreen'))
  expect(seen).toEqual(['came', 'left'])
  act(() => goBack({ name: 'TabNavigator' }))
  expect(seen).toEqual(['came', 'left', 'came'])
})
