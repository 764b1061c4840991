import { act } from '@testing-library/react'
import type { ScreenName } from '~/packages/navigation'
import { openRoutes, openScreens, plainScreens } from '~/packages/navigation/fixtures'
import { leaveLookup } from './leave-lookup'

const created = { name: 'AnimalCreatedScreen', params: { animalId: 7 } } as const

test.each<[string, ScreenName[], typeof created | undefined, string[]]>([
  [
    'to the new pet, over what was open before',
    ['TabNavigator', 'AnimalOverviewScreen', 'InsuranceDetailsScreen', 'SelectInsurance', 'LookupForm'],
    created,
    ['TabNavigator', 'AnimalOverviewScreen', 'AnimalCreatedScreen'],
  ],
  [
    'back to where it began',
    ['TabNavigator', 'AnimalOverviewScreen', 'SelectInsurance', 'InsuranceLookup', 'AnimalHolder'],
    undefined,
    ['TabNavigator', 'AnimalOverviewScreen'],
  ],
  [
    'under a dialog, which stays',
    ['TabNavigator', 'SelectInsurance', 'Confirm'],
    created,
    ['TabNavigator', 'AnimalCreatedScreen', 'Confirm'],
  ],
])('the way to an insurer is left %s', (_name, open, next, left) => {
  const names = [...new Set<ScreenName>([...open, 'AnimalCreatedScreen'])]
  openScreens(plainScreens(...names), open)
  act(() => leaveLookup(next))
  expect(openRoutes()).toEqual(left)
})
