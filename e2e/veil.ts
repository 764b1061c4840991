import type { Page } from '@playwright/test'

/** Lies for a moment over what has just come, so that a second press does nothing there. */
export const veilOf = (page: Page) => page.getByTestId('Veil').filter({ visible: true }).first()
