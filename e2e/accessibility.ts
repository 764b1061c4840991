import { isDeepStrictEqual } from 'node:util'
import AxeBuilder from '@axe-core/playwright'
import { expect, type Locator } from '@playwright/test'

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

  // What still fades in can't be read yet: its colours go on changing.
  let faults = await readFaults()
  for (let earlier: typeof faults = []; faults.length > 0 && !isDeepStrictEqual(faults, earlier);) {
    await page.waitForTimeout(300)
    earlier = faults
    faults = await readFaults()
  }
  expect(faults).toEqual([])
}
