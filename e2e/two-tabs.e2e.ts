/*
 * Opens the application twice in one browser context, where both pages share localStorage, and
 * checks that a sign-out or an answered call in one tab reaches the other. The fixtures build on
 * each other: the owner created first gives tabs its token and call its appointment.
 */
import type { Page } from '@playwright/test'
import { expect, test as base } from './journey'

interface TwoTabs {
  created: { token: string; appointments: { id: number }[] }
  /** Both open at home, for an owner whom a vet may call. */
  tabs: [Page, Page]
  call: () => Promise<number>
}

const test = base.extend<TwoTabs>({
  permissions: ['camera', 'microphone'],
  created: async ({ request, clinic }, provide) => {
    const data = { animals: [{ name: 'Rex' }], appointments: [{ animal: 'Rex', startsInMinutes: -1 }] }
    const answer = await request.post(`${clinic}/owners`, { data })
    await provide((await answer.json()) as TwoTabs['created'])
  },
  tabs: async ({ context, page, created }, provide) => {
    // Runs before the page's own scripts at each load in both tabs, so a reload signs in again,
    // even after a sign-out.
    await context.addInitScript(token => localStorage.setItem('secure:user-token', token), created.token)
    const other = await context.newPage()
    for (const tab of [page, other]) {
      await tab.goto('/')
      await expect(tab.getByTestId('HomeScreen')).toBeVisible()
    }
    await provide([page, other])
  },
  call: async ({ request, clinic, created }, provide) =>
    provide(async () => {
      const data = { appointmentId: created.appointments[0]?.id }
      return ((await (await request.post(`${clinic}/call`, { data })).json()) as { reached: number }).reached
    }),
})

test('who signs out in one tab is signed out in the other', async ({ tabs: [tab, other] }) => {
  await tab.getByTestId('TabNavigationItem_Account').click()
  await tab.getByTestId('LogoutButton').click()
  await expect(other.getByTestId('WelcomeScreen')).toBeVisible()
})

test('a tab that slept and hears late of a sign-out keeps the sign-in that followed', async ({ tabs: [, other] }) => {
  const startsAgain = other.waitForEvent('load')
  // Says that the token is gone while localStorage still has it, like news that comes late. The
  // load is awaited from before, lest it be missed.
  await other.evaluate(() => dispatchEvent(new StorageEvent('storage', { key: 'secure:user-token', newValue: null })))
  await startsAgain
  await expect(other.getByTestId('HomeScreen')).toBeVisible()
})

test('a call rings in both tabs until it is answered in one', async ({ tabs: [tab, other], call }) => {
  // Each poll calls again, and the answer counts the tabs reached: one that isn't listening yet
  // gives 1, so it goes on until 2.
  await expect.poll(call).toBe(2)
  await expect(other.getByTestId('IncomingCall')).toBeVisible()
  await tab.getByTestId('AnswerCallButton').click()
  await expect(tab.getByTestId('VideoRoom')).toBeVisible()
  await expect(other.getByTestId('IncomingCall')).toBeHidden()
  await expect(other.getByTestId('HomeScreen')).toBeVisible()
})
