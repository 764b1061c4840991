import { CommonActions, useNavigation, type NavigationProp } from '@react-navigation/native'
import { connections } from '../feature-connections'
import { StackActions } from '../stack-actions'
import { getActiveChain, setChainInstance } from './chain-store'
import type { ChainParams, ChainResult, NavigationChain } from './navigation-chain'

export const enforceUnreachable = (value: never): never => {
  throw new Error(`Unexpected value: ${JSON.stringify(value)}`)
}

type Navigation = Pick<NavigationProp<ReactNavigation.RootParamList>, 'dispatch'>

const startChain = async (navigation: Navigation, chain: NavigationChain, mode?: 'push') => {
  setChainInstance(chain)
  const { screen, params } = await chain.initial()
  if (mode === 'push') navigation.dispatch(StackActions.push(screen, params))
  else navigation.dispatch(CommonActions.navigate(screen, params))
}

export const useStartNavigationChain = () => {
  const navigation = useNavigation()
  return { startChain: (chain: NavigationChain, mode?: 'push') => startChain(navigation, chain, mode) }
}

const newChain = (name: string, props: unknown) => {
  const create = connections.chains[name]
  if (!create) throw new Error(`There is no navigation chain "${name}"`)
  return create(props)
}

/** Asks the chain that opened this screen where a press leads. */
export const useNavigationChain = ({ chainId, tag }: ChainParams) => {
  const navigation = useNavigation()
  const next = getActiveChain(chainId)?.chainlinks[tag]?.next
  if (!next) throw new Error(`Trying to use unknown chain or tag. Tag: ${tag}, chainId: ${chainId}`)

  const navigateToResult = (result: ChainResult) => {
    if (result === 'goBack') return navigation.goBack()
    if (result === 'end' || result === 'doNothing') return
    if (typeof result === 'string') return enforceUnreachable(result)

    switch (result.type) {
      case 'navigate':
        return navigation.dispatch(CommonActions.navigate(result.screen, result.params))
      case 'push':
        return navigation.dispatch(StackActions.push(result.screen, result.params))
      case 'replace':
        return navigation.dispatch(StackActions.replace(result.screen, result.params))
      case 'reset':
        return navigation.reset({ index: 0, routes: [{ name: result.screen, params: result.params }] })
      case 'navigation-chain':
        return void startChain(navigation, newChain(result.name, result.props))
      default:
        return enforceUnreachable(result)
    }
  }

  return { next, navigateToResult }
}
