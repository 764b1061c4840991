import { readFile } from 'node:fs/promises'
import type { Page } from '@playwright/test'
import { expectAccessible } from './accessibility'
import { untilQuiet } from './network'
import { pressTwice } from './press-twice'
import { expect, test } from './vet'

const openCase = async (page: Page) => {
  await page.goto('/')
  await page.getByTestId('TabNavigationItem_Cases').click()
  await page.getByTestId('CasesList').getByRole('button').click()
}

const goBack = (page: Page) => page.getByTestId('BackBtn').filter({ visible: true }).last().click()

/** The PDF that the owner gets for pressing twice. */
const savePdf = async (page: Page) => {
  const download = page.waitForEvent('download')
  await pressTwice(page.getByTestId('SavePdfButton'))
  const file = await download
  return { name: file.suggestedFilename(), text: await readFile(await file.path(), 'latin1') }
}

test('a journal that the vet has signed is read, and saved as a PDF', async ({ page, vet }) => {
  await vet('journal', { diagnosis: 'An upset stomach.' })
  await vet('journal-comment', { comment: 'The tests found nothing.' })
  await openCase(page)
  await expect(page.getByTestId('journal')).toContainText('New')
  await page.getByTestId('journal').click()
  await expect(page.getByTestId('AppointmentJournal')).toContainText('An upset stomach.')
  await expectAccessible(page.getByTestId('AppointmentJournal'))
  const { name, text } = await savePdf(page)
  expect(name).toMatch(/^Journal-Rex-\d{4}-\d\d-\d\d\.pdf$/)
  expect(text).toContain('An upset stomach.')

  await goBack(page)
  await page.getByTestId('journal_comment').click()
  await expect(page.getByTestId('JournalCommentScrollView')).toContainText('The tests found nothing.')

  await openCase(page)
  await expect(page.getByTestId('journal')).toBeVisible()
  await expect(page.getByTestId('CaseDetails')).not.toContainText('New')
})

test('products that the vet recommends are opened in the shop', async ({ page, vet }) => {
  await vet('journal')
  await vet('product-recommendation', { productCount: 2 })
  await openCase(page)
  await page.getByTestId('product_recommendation').click()
  await expect(page.getByTestId('ProductRecommendations').last()).toContainText('Toothbrush set')
  await expectAccessible(page.getByTestId('ProductRecommendations').last())
  const opened = page.waitForEvent('popup')
  await page.getByTestId('ProductRecommendationsShopButton').click()
  await expect((await opened).getByText(/cart/)).toBeVisible()
})

test('whatever fails to load can be asked for again', async ({ page, failOnce, vet }) => {
  const closeFailure = async () => {
    await page.getByTestId('TestDialogButtonPrimary').click()
    await expect(page.getByRole('dialog')).toHaveCount(0)
  }
  await vet('journal', { diagnosis: 'An upset stomach.' })
  await vet('prescription', { text: 'Once a day with food.' })
  await openCase(page)

  await failOnce('500', 'GET', '/api/v2/journals/*')
  await page.getByTestId('journal').click()
  await closeFailure()
  await page.getByTestId('AppointmentJournalRetry').click()
  await expect(page.getByTestId('AppointmentJournal')).toContainText('An upset stomach.')
  await page.route(/journals\/\d+\/download/, route => route.fulfill({ status: 500, json: {} }), { times: 1 })
  await page.getByTestId('SavePdfButton').click()
  await closeFailure()
  expect((await savePdf(page)).text).toContain('An upset stomach.')
  await goBack(page)

  await untilQuiet(page) // the journal that was read is asked for once more
  await failOnce('500', 'GET', '/api/v2/journals/*')
  await page.getByTestId('prescription').click()
  await closeFailure()
  await page.getByTestId('ErrorMessage').getByRole('button').click()
  await page.getByTestId('prescription').click()
  await expect(page.getByTestId('CasePrescription')).toContainText('Once a day with food.')
})
