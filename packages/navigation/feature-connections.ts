import type { ReactNode } from 'react'
import type { Animal } from '~/packages/service-access'
import type { ChainFactory } from './chains/navigation-chain'
import type { SheetPage } from './route-entry'

/** What the navigation needs of the features. App hands it in before the first screen is drawn. */
export interface FeatureConnections {
  /** The pages that a bottom sheet can show. */
  sheetPages: SheetPage[]
  chains: Record<string, ChainFactory>
  /** Signs the owner out and leads to the welcome screen. */
  useLogout: () => () => Promise<void>
  /** The way on of who weighs a pet while adding it, and the dialog that the screen draws for its end. */
  useStepAfterWeight: (animal: Pick<Animal, 'id' | 'animalType'>) => {
    goOn: (isSkipped?: boolean) => void
    petSuccessfullyAddedDialog: ReactNode
  }
  /** The number on the tab of the pets. */
  useUnseenNotifications: () => number
}

export const connections: FeatureConnections = {
  sheetPages: [],
  chains: {},
  useLogout: () => () => Promise.resolve(),
  useStepAfterWeight: () => ({ goOn: () => {}, petSuccessfullyAddedDialog: null }),
  useUnseenNotifications: () => 0,
}

export const connectFeatures = (given: Partial<FeatureConnections>) => void Object.assign(connections, given)

export const useStepAfterWeight: FeatureConnections['useStepAfterWeight'] = animal =>
  connections.useStepAfterWeight(animal)
