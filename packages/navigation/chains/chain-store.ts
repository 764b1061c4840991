import type { ChainParams, ChainStep, NavigationChain } from './navigation-chain'

/** The chains that were started. They are small, and a screen may ask for its chain as long as it is open. */
const chains = new Map<string, NavigationChain>()

export const getActiveChain = (chainId: string) => chains.get(chainId)

export const setChainInstance = (chain: NavigationChain) => void chains.set(chain.instanceId, chain)

/** Registers a chain that is there from the start, and gives the parameters of its first screen at once. */
export const createFoundationalChain = (chain: NavigationChain) => {
  setChainInstance(chain)
  const { params } = chain.initial() as ChainStep
  return { params: params as ChainParams }
}
