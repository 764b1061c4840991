/*
 * Plays two people at once, each in a browser context of their own, to check that a pet can be
 * shared by invitation. invite reads the link from the share dialog on the first owner's page, and
 * the other page opens it. One test goes on to take the second owner off again; in the other the
 * invited person has no account yet and must get to the invitation through the sign-up.
 */
import { randomUUID } from 'node:crypto'
import type { Page } from '@playwright/test'
import { expectAccessible } from './accessibility'
import { expect, test } from './journey'
import { openProfile } from './profile'
import { openSignUp, signUp } from './sign-up'

test.use({ ownerHas: { animals: [{ name: 'Bella', type: 'cat' }], firstName: 'Ada', lastName: 'Berg' } })

const openParents = async (page: Page) => {
  await openProfile(page)
  await expect(page.getByTestId('PetParentsSectionHeader').last()).toBeVisible()
}

/** Sends the invitation, and gives the address that opens the application with its link. */
const invite = async (page: Page) => {
  await openParents(page)
  await page.getByTestId('PetParentsSectionHeader').click()
  await expectAccessible(page.getByTestId('AnimalParentsScreen'))
  await page.getByTestId('InvitePetParentButton').click()
  const message = await page.getByRole('dialog').locator('p').innerText()
  await page.getByTestId('ShareSheetClose').click()
  // Takes the first https address in the message, up to the next white space, and fails if there
  // is none. Encoding keeps characters such as & and ? inside the one link parameter.
  return `/?link=${encodeURIComponent(message.match(/https:\S+/)![0])}`
}

test('two owners share a pet, until one of them is taken off again', async ({
  page,
  owner: _owner,
  browser,
  request,
  clinic,
}) => {
  const invitation = await invite(page)
  const answer = await request.post(`${clinic}/owners`, { data: { firstName: 'Bo', lastName: 'Lind' } })
  const { token } = (await answer.json()) as { token: string }
  // A separate context has its own storage, so both owners stay signed in side by side. It needs
  // the first page's origin because the invitation is a relative address.
  const phone = await browser.newContext({ baseURL: new URL(page.url()).origin })
  const other = await phone.newPage()
  // Runs before the page's own scripts at each load, so the token is already stored when the
  // application starts.
  await other.addInitScript(value => {
    localStorage.setItem('device:toastAlerts', 'false')
    localStorage.setItem('owner:MMKV_OVERRIDE_USER_TOKEN_STORAGE_KEY', value)
  }, token)

  await other.goto(invitation)
  await expectAccessible(other.getByTestId('InvitationReceivedScreen'))
  await other.getByTestId('AcceptInvitationButton').click()
  await expect(other.getByText('You now have access to Bella')).toBeVisible()
  await openParents(other)
  // The array checks number and order as well: each owner stands first in their own list, marked
  // "(you)".
  await expect(other.getByText(/^(Bo Lind \(you\)|Ada Berg)$/)).toHaveText(['Bo Lind (you)', 'Ada Berg'])

  await openParents(page)
  await expect(page.getByText(/^(Bo Lind|Ada Berg \(you\))$/)).toHaveText(['Ada Berg (you)', 'Bo Lind'])
  await page.getByTestId('PetParentsSectionHeader').click()
  await page.getByTestId('RemoveAnimalParentIcon').click()
  await page.getByTestId('RemoveParentDialogRemoveButton').click()
  await expect(page.getByText('The access has been removed')).toBeVisible()
  await expect(page.getByTestId('RemoveAnimalParentIcon')).toHaveCount(0)

  // The used link must not bring the access back: the list of pets has to stay empty.
  await other.goto(invitation) // it worked once
  await other.getByTestId('GotItButton').click()
  await other.getByTestId('TabNavigationItem_Animals').click()
  await expect(other.getByTestId('MyAnimalsScreen')).toBeVisible()
  await expect(other.getByTestId(/^AnimalListItem-/)).toHaveCount(0)
  await phone.close()
})

test('a newcomer who opens an invitation signs up, gives the names, and gets to it', async ({
  page,
  owner: _owner,
  browser,
}) => {
  const invitation = await invite(page)
  const newcomer = await browser.newPage({ baseURL: new URL(page.url()).origin, locale: 'en-GB' })
  await newcomer.addInitScript(() => localStorage.setItem('device:toastAlerts', 'false'))
  await newcomer.goto(invitation)
  await newcomer.getByTestId('ukCountryItems').click()
  await newcomer.getByTestId('JoinUsButton').click()
  await openSignUp(newcomer)
  // A random address keeps a repeated run from meeting an account that already exists.
  await signUp(newcomer, `${randomUUID()}@example.com`)
  await newcomer.getByTestId('FirstNameInput').fill('Bo')
  await newcomer.getByTestId('LastNameInput').fill('Lind')
  await newcomer.keyboard.press('Enter')
  // The invitation isn't opened again here, so the application has to remember it through the
  // choice of country and the sign-up.
  await newcomer.getByTestId('AcceptInvitationButton').click()
  await expect(newcomer.getByText('You now have access to Bella')).toBeVisible()
  await newcomer.close()
})
