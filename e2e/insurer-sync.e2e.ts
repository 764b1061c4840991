import { test } from './booking'
import { expect } from './journey'
import { shown } from './shown'

test.use({
  edition: 'grelland',
  locale: 'en-US',
  ownerHas: { countryId: 840, animals: [{ name: 'Bella', insurer: 'Grelland' }] },
})

test('pets that were insured since can be fetched', async ({ page, decide }) => {
  await decide('insurer-pet', { name: 'Clover' })
  await page.goto('/')
  await page.getByTestId('TabNavigationItem_Animals').click()
  await expect(shown(page, 'AnimalListFlatList')).toContainText('Bella')

  await decide('insurer-lookup', { answer: 'nothing' })
  await shown(page, 'resync-button').click()
  await expect(page.getByTestId('partner-lookup')).toContainText("We couldn't find any pets")
  await page.getByTestId('TestDialogButtonPrimary').click()

  await decide('insurer-lookup', { answer: 'usual' })
  await shown(page, 'resync-button').click()
  await expect(page.getByRole('dialog')).toContainText('Retrieved!')
  await expect(page.getByRole('dialog')).toHaveCount(0)
  await expect(shown(page, 'AnimalListFlatList')).toContainText('Clover')
})
