import { useRoute, type RouteProp } from '@react-navigation/native'
import { act, fireEvent, screen } from '@testing-library/react'
import { connectFeatures } from '../feature-connections'
import { openRoutes, openScreens, plainScreens } from '../fixtures'
import { navigate, navigationRef } from '../root-navigation'
import { createFoundationalChain } from './chain-store'
import type { ChainParams, ChainResult, NavigationChain } from './navigation-chain'
import { useNavigationChain } from './use-navigation-chain'

const chainTo = (screen: string, instanceId: string, next: ChainResult = 'doNothing'): NavigationChain => ({
  instanceId,
  initial: () => ({ screen, params: { chainId: instanceId, tag: 'list' } }),
  chainlinks: { list: { screen, next: () => Promise.resolve(next) } },
})

const CaseList = () => {
  const { params } = useRoute<RouteProp<{ CaseList: ChainParams }>>()
  const { next, navigateToResult } = useNavigationChain(params)
  return <button onClick={async () => navigateToResult(await next({ caseId: 7 }))}>Case</button>
}

const pressCase = async (result: ChainResult) => {
  const { params } = createFoundationalChain(chainTo('CaseList', 'cases', result))
  openScreens([...plainScreens('Home', 'CaseDetails'), { name: 'CaseList', component: CaseList }], ['Home'])
  act(() => navigate('CaseList', params))
  fireEvent.click(screen.getByText('Case'))
  await act(() => Promise.resolve())
}

test.each<[string, ChainResult, string[]]>([
  ['back', 'goBack', ['Home']],
  ['nowhere', 'doNothing', ['Home', 'CaseList']],
  ['to a screen', { type: 'navigate', screen: 'CaseDetails' }, ['Home', 'CaseList', 'CaseDetails']],
  ['to a screen in its place', { type: 'replace', screen: 'CaseDetails' }, ['Home', 'CaseDetails']],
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
