import type { Page } from '@playwright/test'

const QUIET_MS = 500

/** Ends once nothing is on its way any more. */
export const untilQuiet = async (page: Page) => {
  const nextAnswer = () => page.waitForEvent('requestfinished', { timeout: QUIET_MS }).catch(() => undefined)
  while (await nextAnswer());
}

/** Takes the network away when all is quiet: what is then lost, an owner is told before they press. */
export const loseNetwork = async (page: Page) => {
  await untilQuiet(page)
  await page.context().setOffline(true)
}

/**
 * Keeps the next answer of an address back until it is given. A request that is made again when it takes long needs as
 * many `times`.
 */
export const holdAnswer = async (page: Page, address: string | RegExp, times = 1) => {
  const asked = page.waitForRequest(address)
  let letGo = () => {}
  const isGiven = new Promise<void>(resolve => (letGo = resolve))
  await page.route(address, route => isGiven.then(() => route.fallback()), { times })
  return {
    asked,
    give: async () => {
      letGo()
      const answer = await (await asked).response()
      await answer?.finished() // there is none when the page waits for it no longer
    },
  }
}
