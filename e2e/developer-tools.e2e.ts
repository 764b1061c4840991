/*
 * Drives two tools of the developer menu in a browser and checks what they change on the screens
 * an owner uses. Each test goes through the Account tab to a tool, changes something there, backs
 * out to the tabs and then looks at the screen concerned. The first pits sample cards against
 * cards the service sends, the second sets a remote value that a later screen reads. The seeded
 * pet, past appointment and card give those screens something to show.
 */
import type { Page } from '@playwright/test'
import { expectAccessible } from './accessibility'
import { expect, test } from './journey'
import { shown } from './shown'

/**
 * Used twice: as the card the owner starts with and, with only its title replaced, as the one
 * posted later, so both carry the same extras.
 */
const offer = { title: 'An offer of the service', extras: { 'feed-type': 'special-offers' } }

test.use({
  permissions: ['camera', 'microphone'],
  ownerHas: {
    animals: [{ name: 'Bella', type: 'dog', insurer: 'Heartland' }],
    appointments: [{ animal: 'Bella', startsInMinutes: -600 }],
    cards: [offer],
  },
})

const openTool = async (page: Page, name: string) => {
  await page.getByRole('tab', { name: 'Account' }).click()
  await page.getByRole('button', { name: 'Developer Menu' }).click()
  await shown(page, 'DeveloperMenuScreen').getByRole('button', { name }).click()
}

/** From the tool to the menu, and from there to the tabs. */
const leaveMenu = async (page: Page) => {
  await shown(page, 'BackBtn').click()
  await expect(shown(page, 'DeveloperMenuScreen')).toContainText('Braze Content Cards')
  await shown(page, 'BackBtn').click()
}

test('sample cards are shown on Home, and stay there when the service sends others', async ({
  page,
  request,
  clinic,
  owner,
}) => {
  await page.goto('/')
  const offers = shown(page, 'SpecialOffersCardsSection')
  await expect(offers).toContainText(offer.title)
  await openTool(page, 'Braze Content Cards')
  await page.getByTestId('AddHardcodedCards').click()
  await page.getByRole('alertdialog', { name: 'Hardcoded cards added' }).getByRole('button').click()
  await leaveMenu(page)

  await page.getByRole('tab', { name: 'Home' }).click()
  // Listening starts before the card is posted, or a quick answer could be missed. The body is
  // read too, because an earlier answer from the same address would not hold the new card.
  const arrival = page.waitForResponse(
    async answer => answer.url().endsWith('/cards') && (await answer.text()).includes('Another offer'),
  )
  await request.post(`${clinic}/card`, { data: { to: owner.email, ...offer, title: 'Another offer' } })
  await arrival
  await page.getByRole('tab', { name: 'Cases' }).click()
  await page.getByRole('tab', { name: 'Home' }).click()
  await expect(offers).toContainText('Hardcoded Card 1')
  // Means something only after the new card has arrived and the sample card is visible; before
  // that, missing titles would prove nothing.
  await expect(offers).not.toContainText(/offer of the service|Another offer/)
})

test('a remote override changes the screen that reads it', async ({ page, owner: _owner }) => {
  await page.goto('/')
  await openTool(page, 'Check firebase remote configuration')
  // The field's test id is "RemoteConfig_" followed by the full key, whose own two leading
  // underscores make three in a row.
  await page.getByTestId('RemoteConfig___experiment_05_25_follow_up_same_vet').fill('follow_up_same_vet_enabled')
  await page.getByRole('button', { name: 'Save all overrides' }).click()
  await expectAccessible(page.getByTestId('DeveloperMenuCheckRemoteConfig'))
  await leaveMenu(page)

  await page.getByRole('tab', { name: 'Cases' }).click()
  await page.getByTestId('CasesList').getByRole('button').click()
  await page.getByTestId('BookFollowUp').click()
  await expect(page.getByTestId('BookFollowUpSameVetButton')).toBeVisible()
})
