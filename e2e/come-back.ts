/*
 * Feigns leaving and returning by changing the document's visibility state and announcing each
 * change.
 */
import type { Page } from '@playwright/test'

/** Leaves the application for a moment. */
export const comeBack = (page: Page) =>
  page.evaluate(() => {
    for (const state of ['hidden', 'visible']) {
      // Without configurable the second round could not define the property again and would throw.
      Object.defineProperty(document, 'visibilityState', { value: state, configurable: true })
      document.dispatchEvent(new Event('visibilitychange'))
    }
  })
