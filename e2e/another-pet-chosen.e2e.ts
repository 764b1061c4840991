/*
 * Books with "Book" while an answer from the network is held back, and turns to another pet in
 * between. Both tests hand bookLateFor a way to book and a way to choose Rex, since the page of a
 * service and Home differ in these two steps alone. The id from the second booking's request then
 * leads to the stored appointment, whose animal must be Rex.
 */
import type { Page } from '@playwright/test'
import { choosePet } from './booking'
import { expect, test } from './journey'
import { holdAnswer } from './network'
import { petInRow } from './pet-row'

/** Lets the answer to "Book" come only after the owner has turned to Rex, and gives the appointment that is then made. */
const bookLateFor = async (page: Page, book: () => Promise<void>, turnToRex: () => Promise<void>) => {
  const held = await holdAnswer(page, '**/triage/appointment/*/journey', 3)
  await book()
  // Rex is chosen once the request for Bella is under way; any sooner, and the first booking might
  // be made for Rex already.
  await held.asked
  await turnToRex()
  await held.give()
  await page.waitForTimeout(500) // the questions about Bella would have come
  await expect(page.getByTestId('TriageWelcomeScreen')).toHaveCount(0)

  // Listening begins before the second press, or the request could be gone before anyone waits for
  // it.
  const started = page.waitForRequest('**/triage/start')
  await book()
  await expect(page.getByTestId('TriageWelcomeScreen')).toContainText('Rex')
  return (await started).postDataJSON() as { appointment_id: number }
}

/** Bella, the last one, is chosen at first. */
const pets = [{ name: 'Rex' }, { name: 'Bella' }]

test.describe('who turns to another pet while "Book" waits books for that one', () => {
  test.describe('on the page of a service', () => {
    test.use({ ownerHas: { animals: pets } })

    test('quilmar', async ({ page, records }) => {
      await page.goto('/services/1/826')
      const { appointment_id: id } = await bookLateFor(
        page,
        () => page.getByTestId('ServiceDetailsScreenBookButton').click(),
        () => choosePet(page, 'Rex'),
      )
      expect(await records(`/api/v2/appointments/${id}`)).toMatchObject({ animal: { name: 'Rex' } })
    })
  })

  test.describe('on Home', () => {
    test.use({ edition: 'grelland', ownerHas: { animals: pets.map(pet => ({ ...pet, insurer: 'Grelland' })) } })

    test('grelland', async ({ page, records }) => {
      await page.goto('/')
      const { appointment_id: id } = await bookLateFor(
        page,
        () => page.getByTestId('ServiceCardContent-veterinary').click(),
        () => petInRow(page, 'Rex').click(),
      )
      expect(await records(`/api/v2/appointments/${id}`)).toMatchObject({ animal: { name: 'Rex' } })
    })
  })
})
