import type { Page } from '@playwright/test'

/** The screens below stay in the page. */
export const shown = (page: Page, testID: string | RegExp) => page.getByTestId(testID).filter({ visible: true })
