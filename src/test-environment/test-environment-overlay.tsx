import { isSandbox } from '~/packages/constants'
import { fetchedLater } from '~/packages/ui-kit/atoms'

const Banner = fetchedLater(async () => (await import('./banner')).Banner, null)

/** Says above every screen that nothing here is real. */
export const TestEnvironmentOverlay = () => isSandbox() && <Banner />
