import { test as base } from '@playwright/test'
import { appPortOf, clinicUrlOf, editions, type EditionId } from './addresses'

interface Journey {
  /** The edition that the journey runs in; each is served under an address of its own. */
  edition: EditionId
  /** Where the other side is played: `${clinic}/push`. What a journey sets there with `clinicKey` disturbs no other. */
  clinic: string
  clinicKey: string
}

export const test = base.extend<Journey>({
  edition: ['quilmar', { option: true }],
  clinic: async ({ edition }, use) => use(clinicUrlOf(edition)),
  clinicKey: async ({}, use, { testId, retry }) => use(`${testId}-${retry}`),
  baseURL: async ({ edition }, use) => use(`http://localhost:${appPortOf(edition)}`),
  extraHTTPHeaders: async ({ clinicKey }, use) => use({ 'clinic-key': clinicKey }),
  page: async ({ page, edition }, use) => {
    test.skip(!editions.includes(edition), `${edition} was not built: EDITIONS names others`)
    // The notes on what is tracked lie over the screens.
    await page.addInitScript(() => localStorage.setItem('device:toastAlerts', 'false'))
    await use(page)
  },
})

export { expect } from '@playwright/test'
