import type { Page } from '@playwright/test'

/**
 * A notice goes by itself after a second and a half: who looks from outside, on a busy machine, may come too late. So the
 * page itself looks out for it, from before the action that leads to it.
 */
export const expectNotice = (page: Page, text: string, action: () => Promise<void>) =>
  Promise.all([page.waitForFunction(wanted => document.body.innerText.includes(wanted), text), action()])
