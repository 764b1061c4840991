import type { Locator } from '@playwright/test'

const BETWEEN_MS = 200
/** What a busy machine holds back for longer is no second press any more, but one of its own. */
const MOST_BETWEEN_MS = 350

/** Two presses at one place of the glass, as impatient owners make them: the second meets whatever has come by then. */
export const pressTwice = async (control: Locator) => {
  await control.click({ trial: true })
  const { x, y, width, height } = (await control.boundingBox())!
  const { mouse } = control.page()
  await mouse.click(x + width / 2, y + height / 2)
  const pressedAt = Date.now()
  await control.page().waitForTimeout(BETWEEN_MS)
  if (Date.now() - pressedAt < MOST_BETWEEN_MS) await mouse.click(x + width / 2, y + height / 2)
}
