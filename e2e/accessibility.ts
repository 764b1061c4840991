import AxeBuilder from '@axe-core/playwright'
import { expect, type Locator } from '@playwright/test'

/** What still fades in can't be read yet. */
const FADE_MS = 1000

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

  let faults = await readFaults()
  if (faults.length > 0) {
    await page.waitForTimeout(FADE_MS)
    faults = await readFaults()
  }
  expect(faults).toEqual([])
}
