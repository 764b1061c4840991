import { useRoute, type RouteProp } from '@react-navigation/native'
import { act, fireEvent, screen } from '@testing-library/react'
import { connectFeatures } from '../feature-connections'
import { openRoutes, openScreens, plainScreens } from '../fixtures'
import { navigate, navigationRef } from '../root-navigation'
import { createFoundationalChain } from './chain-store'
import type { ChainParams, ChainResult, NavigationChain } from './navigation-chain'
import { useNavigationChain } from './use-navigation-chain'

const chainTo = (
  screen: 'AnimalCaseOverviewScreen' | 'CaseDetails',
  instanceId: string,
  next: ChainResult = 'doNothing',
): NavigationChain => ({
  instanceId,
  initial: () => ({ screen, params: { caseId: 7, chainId: instanceId, tag: 'list' } }),
  chainlinks: { list: { screen, next: () => Promise.resolve(next) } },
})

const CaseList = () => {
  const { params } = useRoute<RouteProp<{ CaseList: ChainParams }>>()
  const { next, navigateToResult } = useNavigationChain(params)
  return <button onClick={async () => navigateToResult(await next({ caseId: 7 }))}>Case</button>
}

const pressCase = async (result: ChainResult) => {
  const { params } = createFoundationalChain(chainTo('AnimalCaseOverviewScreen', 'cases', result))
  openScreens(
    [...plainScreens('TabNavigator', 'CaseDetails'), { name: 'AnimalCaseOverviewScreen', component: CaseList }],
    ['TabNavigator'],
  )
  act(() => navigate('AnimalCaseOverviewScreen', params))
  fireEvent.click(screen.getByText('Case'))
  await act(() => Promise.resolve())
}

test.each<[string, ChainResult, string[]]>([
  ['back', 'goBack', ['TabNavigator']],
  ['nowhere', 'doNothing', ['TabNavigator', 'AnimalCaseOverviewScreen']],
  [
    'to a screen',
    { type: 'navigate', screen: 'CaseDetails' },
    ['TabNavigator', 'AnimalCaseOverviewScreen', 'CaseDetails'],
  ],
  ['to a screen in its place', { type: 'replace', screen: 'CaseDetails' }, ['TabNavigator', 'CaseDetails']],
  ['to a screen alone', { type: 'reset', screen: 'CaseDetails' }, ['CaseDetails']],
])('a press leads %s', async (_name, result, routes) => {
  await pressCase(result)
  expect(openRoutes()).toEqual(routes)
})

test('a press may start another chain, which its first screen finds again', async () => {
  connectFeatures({ chains: { CaseDetailsChain: ({ id }: { id: string }) => chainTo('CaseDetails', id) } })
  await pressCase({ type: 'navigation-chain', name: 'CaseDetailsChain', props: { id: 'details' } })
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: 'CaseDetails',
    params: { chainId: 'details', tag: 'list' },
  })
})
