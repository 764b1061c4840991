import { fetchedLater } from '~/packages/ui-kit/atoms'
import type { ScreenComponent } from './route-entry'

/** A screen whose code is fetched when it is first opened. */
export const lazyScreen = (load: () => Promise<ScreenComponent>): ScreenComponent => fetchedLater(load)
