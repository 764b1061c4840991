import type { SetPageLanguage } from './types'

/** A phone has no page. */
export const setPageLanguage: SetPageLanguage = () => {}
