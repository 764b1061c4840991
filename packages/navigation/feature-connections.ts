import type { ChainFactory } from './chains/navigation-chain'
import type { SheetPage } from './route-entry'

/** What the navigation needs of the features. App hands it in before the first screen is drawn. */
export interface FeatureConnections {
  /** The pages that a bottom sheet can show. */
  sheetPages: SheetPage[]
  chains: Record<string, ChainFactory>
  /** Signs the owner out and leads to the welcome screen. */
  useLogout: () => () => Promise<void>
  /** The number on the tab of the pets. */
  useUnseenNotifications: () => number
}

export const connections: FeatureConnections = {
  sheetPages: [],
  chains: {},
  useLogout: () => () => Promise.resolve(),
  useUnseenNotifications: () => 0,
}

export const connectFeatures = (given: Partial<FeatureConnections>) => void Object.assign(connections, given)
