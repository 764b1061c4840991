import type { ScreenName } from '../screens'

/** Where a chain leads next. */
export type ChainStep = {
  [Name in ScreenName]: { screen: Name; params?: ReactNavigation.RootParamList[Name] }
}[ScreenName]

export type ChainResult =
  | 'goBack'
  | 'end'
  | 'doNothing'
  | ({ type: 'navigate' | 'push' | 'replace' | 'reset' } & ChainStep)
  /** Starts another chain, named as App registers it. */
  | { type: 'navigation-chain'; name: string; props?: unknown }

export interface ChainLink {
  /** The screen that asks this link for the next step. */
  screen: ScreenName
  // eslint-disable-next-line @typescript-eslint/no-explicit-any -- each screen hands over what was pressed on it
  next: (input: any) => Promise<ChainResult>
}

/** A path of screens: each of them hands over what the owner pressed, and the chain says where that leads. */
export interface NavigationChain {
  instanceId: string
  initial: () => ChainStep | Promise<ChainStep>
  chainlinks: Record<string, ChainLink>
}

// eslint-disable-next-line @typescript-eslint/no-explicit-any -- each kind of chain takes properties of its own
export type ChainFactory = (props?: any) => NavigationChain

/** The route parameters by which a screen finds its link. */
export interface ChainParams {
  chainId: string
  tag: string
}
