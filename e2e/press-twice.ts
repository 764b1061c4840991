import type { Locator } from '@playwright/test'

const BETWEEN_MS = 200

/** Two presses at one place of the glass, as impatient owners make them: the second meets whatever has come by then. */
export const pressTwice = async (control: Locator) => {
  await control.click({ trial: true })
  const { x, y, width, height } = (await control.boundingBox())!
  const { mouse } = control.page()
  await mouse.click(x + width / 2, y + height / 2)
  await control.page().waitForTimeout(BETWEEN_MS)
  await mouse.click(x + width / 2, y + height / 2)
}
