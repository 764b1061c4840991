import { isDeepStrictEqual } from 'node:util'
import AxeBuilder from '@axe-core/playwright'
import { expect, type Locator, type Page } from '@playwright/test'
import { veilOf } from './veil'

/** No fade takes longer. The browser doesn't always tell that one has ended. */
const LONGEST_FADE_MS = 2000

/** What still fades in, or hasn't begun to, would pass unseen. */
const settle = async (page: Page) => {
  await page.evaluate(async longest => {
    const running = document.getAnimations().filter(({ effect }) => effect?.getComputedTiming().endTime !== Infinity)
    await Promise.race([
      Promise.all(running.map(({ finished }) => finished.catch(() => undefined))),
      new Promise(resolve => setTimeout(resolve, longest)),
    ])
  }, LONGEST_FADE_MS)
  await expect(veilOf(page)).toBeHidden() // it hides the colours
}

/**
 * Once `sign` is seen, everybody can read the page, or the part of it that a selector names, and each control has a role
 * and a name. Every journey calls it where it comes to a new screen: `await expectAccessible(page.getByTestId('HomeScreen'))`.
 */
export const expectAccessible = async (sign: Locator, part = 'html') => {
  await expect(sign).toBeVisible()
  const page = sign.page()
  const readFaults = async () => {
    const { violations } = await new AxeBuilder({ page })
      .include(part)
      .disableRules('landmark-unique') // a page in a frame has a main part of its own
      .analyze()
    return violations.flatMap(({ id, nodes }) =>
      nodes.map(({ html, failureSummary }) => ({ id, html, failureSummary })),
    )
  }

  await settle(page)
  // What still changes its colours can't be read yet.
  let faults = await readFaults()
  for (let earlier: typeof faults = []; faults.length > 0 && !isDeepStrictEqual(faults, earlier);) {
    await page.waitForTimeout(300)
    earlier = faults
    faults = await readFaults()
  }
  expect(faults).toEqual([])
}
