import { test } from './booking'
import { expect } from './journey'
import { pressTwice } from './press-twice'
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

test.describe('a new owner', () => {
  test.use({ ownerHas: { countryId: 840, firstName: '', lastName: '' } })

  test('is known by name, and so are the pets, once the insurer was asked', async ({ page, owner: _owner }) => {
    await page.goto('/')
    await shown(page, 'postalCodeInput').fill('60614')
    await pressTwice(shown(page, 'NextButton'))
    await expect(shown(page, 'HomeScreen')).toContainText('Hello Robin')
    await expect(shown(page, 'HomeScreen')).toContainText('Oscar')
  })
})
