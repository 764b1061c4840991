import type { Page } from '@playwright/test'

const QUIET_MS = 500

/** Takes the network away once nothing is on its way any more: what is then lost, an owner is told before they press. */
export const loseNetwork = async (page: Page) => {
  const nextAnswer = () => page.waitForEvent('requestfinished', { timeout: QUIET_MS }).catch(() => undefined)
  while (await nextAnswer());
  await page.context().setOffline(true)
}
