/*
 * Walks through the questions asked before a booking: answering, going back, leaving, resuming,
 * and failing on the way. openQuestions starts at a service's own address, and answerChoices
 * brings an owner as far as the numeric question, from where the tests part. What the service does
 * next is set by request before the press that meets it. Screens already passed stay in the page,
 * which is why some locators take the last or the visible one.
 */
import type { Page } from '@playwright/test'
import { expectAccessible } from './accessibility'
import { expect, test } from './journey'
import { loseNetwork } from './network'
import { shown } from './shown'

test.use({ ownerHas: { animals: [{ name: 'Bella' }] } })

const openQuestions = async (page: Page) => {
  await page.goto('/services/1/826')
  await page.getByTestId('ServiceDetailsScreenBookButton').click()
}

/** From the first question to the one for a number. */
const answerChoices = async (page: Page) => {
  await page.getByTestId('TriageWelcomeScreenSubmit').click()
  // One press answers this question, while the next takes several choices and waits for its
  // button.
  await page.getByText('Limping or pain').click()
  await page.getByText('Feels warm').click()
  await page.getByTestId('MultipleChoiceScreenSubmitButton').click()
  await expect(page.getByTestId('NumericInputScreen')).toBeVisible()
}

test('an owner answers each kind of question, changes an answer, and is told what helps', async ({
  page,
  owner: _owner,
}) => {
  await openQuestions(page)
  await expectAccessible(page.getByTestId('TriageWelcomeScreen'))
  await answerChoices(page)
  await expectAccessible(page.getByTestId('NumericInputScreen'))

  // One step back by the screen's own arrow, the next by the browser; both must find the earlier
  // question.
  await page.getByTestId('QuestionScreenHeaderBackIcon').last().click()
  await expect(page.getByRole('checkbox', { name: 'Feels warm' })).toBeChecked()
  await page.goBack()
  // The other symptom replaces "Limping or pain", and the question after it is sent without a tick
  // from here.
  await page.getByText('Vomiting or diarrhoea').click()
  await expectAccessible(page.getByTestId('MultipleChoiceScreen'))
  await page.getByTestId('MultipleChoiceScreenSubmitButton').click()

  // A comma as decimal sign has to get through as well.
  await page.getByTestId('NumericInputScreenInput').fill('1,5')
  await page.getByTestId('NumericInputScreenSubmit').click()
  await page.getByTestId('TriageFreeTextInputAnswer').fill('Grass')
  await page.getByTestId('FreeTextInputScreenSubmit').click()
  await page.getByTestId('TriageFreeTextAreaAnswer').fill('It began after our walk.')
  await expectAccessible(page.getByTestId('FreeTextAreaScreen'))
  await page.getByTestId('FreeTextAreaScreenSubmit').click()
  await page.getByTestId('MediaUploadScreenNext').click()
  await expectAccessible(page.getByTestId('RecommendationScreenTitle'))
  await page.getByTestId('RecommendationScreenPrimaryButton').click()
  await expect(page.getByTestId('SlotList')).toBeVisible()
})

test('who leaves halfway and books the same again goes on where they stopped', async ({ page, owner: _owner }) => {
  await openQuestions(page)
  await answerChoices(page)
  await page.getByTestId('QuestionScreenHeaderCloseIcon').last().click()
  await expect(page.getByTestId('HomeScreen')).toBeVisible()

  await openQuestions(page)
  await expectAccessible(page.getByTestId('ResumeTriageDialog'))
  await page.getByTestId('ResumeTriageDialogResumeButton').click()
  await expect(page.getByTestId('NumericInputScreen')).toBeVisible()
  // The resumed questions can be walked back through too, with the ticks from before.
  await page.goBack()
  await expect(page.getByRole('checkbox', { name: 'Feels warm' })).toBeChecked()
})

test('a refused answer can be sent again as it was typed; after a lost connection it is still there', async ({
  page,
  request,
  owner,
  clinic,
}) => {
  const decide = (next: string) => request.post(`${clinic}/journeys`, { data: { next, key: owner.token } })
  await openQuestions(page)
  await answerChoices(page)
  await page.getByTestId('NumericInputScreenInput').fill('2')
  await decide('refused')
  await page.getByTestId('NumericInputScreenSubmit').click()
  await page.getByTestId('ConfirmDialogButton').click()
  // The dialog must not cost the owner the typed number, which is sent again unchanged below.
  await expect(page.getByTestId('NumericInputScreenInput')).toHaveValue('2')
  await decide('usual')
  await page.getByTestId('NumericInputScreenSubmit').click()

  await page.getByTestId('TriageFreeTextInputAnswer').fill('Grass')
  // Typed while connected, sent while not: this answer stays on the owner's side.
  await loseNetwork(page)
  await page.getByTestId('FreeTextInputScreenSubmit').click()
  await expect(page.getByRole('dialog')).toHaveText(/You are offline/)
  // Back online before the dialog is closed, so that Home can load.
  await page.context().setOffline(false)
  await page.getByTestId('TestDialogButtonPrimary').click()
  await expect(page.getByTestId('HomeScreen')).toBeVisible()

  // Goes by the card and not by openQuestions, whose goto would load the application anew.
  await page.getByTestId('ServiceCardContent-veterinary').click()
  await page.getByTestId('ServiceDetailsScreenBookButton').click()
  await page.getByTestId('ResumeTriageDialogResumeButton').click()
  await expect(page.getByTestId('TriageFreeTextInputAnswer')).toHaveValue('Grass')
})

test('"Book" that fails can be pressed again; a service without questions is booked the old way', async ({
  page,
  request,
  owner,
  clinic,
}) => {
  await page.goto('/services/1/826')
  const book = page.getByTestId('ServiceDetailsScreenBookButton')
  // Fails once: the first press gets the 422, the second goes through.
  const failure = { kind: '422', path: '/api/v2/triage/start', times: 1, key: owner.token }
  await request.post(`${clinic}/failures`, { data: failure })
  await book.click()
  await page.getByTestId('ConfirmDialogButton').click()
  // Set between the presses, so the second one meets a service without questions.
  await request.post(`${clinic}/journeys`, { data: { next: 'none', key: owner.token } })
  await book.click()

  // Who goes back finds what was typed.
  await page.getByTestId('CaseInformationDescription').fill('She limps.')
  // Back buttons of screens below would match too, and a click needs exactly one element.
  await shown(page, 'BackBtn').click()
  await book.click()
  await expect(shown(page, 'CaseInformationDescription')).toHaveValue('She limps.')
})

test.describe('grelland', () => {
  test.use({ edition: 'grelland', ownerHas: { animals: [{ name: 'Bella', insurer: 'Grelland' }] } })

  test('choosing a service starts the questions at once', async ({ page, owner: _owner }) => {
    await page.goto('/')
    // No press on "Book" here: in this edition the card itself leads to the questions.
    await page.getByTestId('ServiceCardContent-veterinary').click()
    await expectAccessible(page.getByTestId('TriageWelcomeScreen'))
    await page.getByTestId('QuestionScreenHeaderCloseIcon').click()
    await expect(page.getByTestId('HomeScreen')).toBeVisible()
  })
})
