/*
 * Takes an owner through the health checks of a pet: starting them from Home, the profile, a list
 * or a link, answering, reading the result and following its advice. One helper answers a whole
 * questionnaire and another closes an error dialog, so the tests can concentrate on what comes
 * before and after. The last group starts with stored results and checks how they are shown,
 * replaced and expired. Screens can stay mounted beneath one another, which is why most elements
 * are looked up among those shown.
 */
import type { Page } from '@playwright/test'
import { expectAccessible } from './accessibility'
import { expect, test } from './journey'
import { loseNetwork } from './network'
import { pressTwice } from './press-twice'
import { openProfile } from './profile'
import { shown } from './shown'

test.use({
  permissions: ['camera', 'microphone', 'notifications'],
  ownerHas: { animals: [{ name: 'Rex', race: 'Labrador Retriever', birthdate: '2020-05-01', gender: 'y' }] },
})

/**
 * Waits until the dialog is gone, so that the next expected dialog can't be mistaken for this one.
 */
const closeDialog = async (page: Page, text: string) => {
  await expect(page.getByRole('dialog')).toContainText(text)
  await page.getByTestId('TestDialogButtonPrimary').click()
  await expect(page.getByRole('dialog')).toHaveCount(0)
}

/** What each question is answered with: a word of one answer, of several, or nothing where it only informs. */
const answer = async (page: Page, answers: (string | string[] | undefined)[]) => {
  const next = shown(page, 'QuestionnaireFooterButton')
  // The first press leaves the introduction, which has no step count; only then does the counter
  // read "1 of n".
  await next.click()
  for (const [position, given] of answers.entries()) {
    // Waits for the right step before answering it, since the same button and options occur on
    // each. It also fixes the length: four answers demand "1 of 4", so a question more or less
    // fails at once.
    await expect(shown(page, 'QuestionnaireHeaderStepsCount')).toHaveText(`${position + 1} of ${answers.length}`)
    // Choosing a single answer moves on by itself. Pressing the button as well would skip the next
    // step or find it disabled.
    if (typeof given === 'string') {
      await shown(page, 'QuestionnaireSingleChoiceQuestionOption').getByText(given).click()
      continue
    }
    // With several answers possible, the button stays disabled until one is ticked. Steps that
    // only inform have no answers and can be left straight away.
    if (given) await expect(next).toBeDisabled()
    for (const text of given ?? []) await page.getByRole('checkbox', { name: text }).click()
    await next.click()
  }
}

/**
 * Four steps: one that informs, two with a single answer and one with ticks. The tests that use it
 * expect an overweight result.
 */
const heavyDog = [undefined, 'No, I can’t feel them', 'Equally wide, or wider', ['The belly hangs down']]

test('an owner checks the teeth from Home, reads the result, opens its guide and a vet, and returns to Home', async ({
  page,
  owner: _owner,
}) => {
  await page.goto('/')
  const cards = page.getByTestId('HealthCheckCardsSection').getByTestId('HealthToolCard')
  await expect(cards).toHaveCount(3)
  await cards.filter({ hasText: 'Dental Exam' }).click()
  await expectAccessible(shown(page, 'InitialViewTitle'))
  await answer(page, [undefined, 'A little yellow', 'Red along', ['Bad breath', 'Bleeding'], 'As always'])

  await expectAccessible(shown(page, 'ResultCard').filter({ hasText: 'dental problem' }))
  const next = shown(page, 'ResultFooterButton')
  // The same button leads through all pages of the result. If a double press counted as two, the
  // page with the advice would be passed over and the next line would fail.
  await pressTwice(next)
  await expect(shown(page, 'ResultHeader')).toContainText('Advice')
  await pressTwice(next)
  await expect(next).toHaveText('Go to Home')

  // Waiting begins before the press that opens the window, which might otherwise open unnoticed.
  const guide = page.waitForEvent('popup')
  await shown(page, 'read_guide_recommendation').click()
  // A new window can report a blank address at first, so the address is read until it is the
  // guide's.
  await expect.poll(async () => (await guide).url()).toContain('brushing-your-dogs-teeth')
  await (await guide).close()
  await shown(page, 'book_consultation_recommendation').click()
  await expect(shown(page, 'ServiceDetailsScreenBookButton')).toBeVisible()
  await page.goBack()

  await next.click()
  await expect(shown(page, 'GrettingName')).toBeVisible()
  // Of the three cards only the one for the finished check may have changed.
  await expect(cards.filter({ hasText: 'Needs attention' })).toHaveCount(1)
})

test('a heavy pet is weighed from its result, and its profile knows both', async ({ page, owner: _owner }) => {
  await openProfile(page)
  await shown(page, 'HealthToolRow-body_condition').click()
  await answer(page, heavyDog)
  await expect(shown(page, 'ResultCard')).toContainText('Rex seems to be overweight')
  const next = shown(page, 'ResultFooterButton')
  await next.click()
  await expect(shown(page, 'ResultHeader')).toContainText('Advice')
  await next.click()
  await shown(page, 'record_weight_recommendation').click()
  await shown(page, 'AnimalWeightInput').fill('31.5')
  await shown(page, 'AnimalWeightButton').click()
  // Opened from the profile, the result ends with "Close" and returns there; opened from Home it
  // ends with "Go to Home".
  await expect(next).toHaveText('Close')
  await next.click()
  await expect(shown(page, 'HealthToolRow-body_condition')).toContainText('Overweight')
  // Weighing was reached from inside the other check, yet both rows of the profile must be up to
  // date.
  await expect(shown(page, 'HealthToolRow-weight_tracker')).toContainText('31.5 kg')
})

test('a link opens a check, which can be left by each way back', async ({ page, petId }) => {
  await page.goto(`/animals/${await petId()}/health-tools/body_condition`)
  const next = shown(page, 'QuestionnaireFooterButton')
  const counter = shown(page, 'QuestionnaireHeaderStepsCount')
  await next.click()
  await expect(counter).toHaveText('1 of 4')
  await next.click()
  await expect(counter).toHaveText('2 of 4')
  // Three ways back are tried in turn: the browser's goes from step 2 to step 1, the header's from
  // step 1 to the introduction, and the cross leaves the check for Home.
  await page.goBack()
  await expect(counter).toHaveText('1 of 4')
  await shown(page, 'QuestionnaireHeaderBackButton').click()
  await expect(shown(page, 'InitialViewTitle')).toBeVisible()
  await shown(page, 'QuestionnaireHeaderCloseButton').click()
  await expect(shown(page, 'GrettingName')).toBeVisible()
})

test('answers outlive a service that refuses, fails or can’t be reached', async ({ page, failOnce, petId }) => {
  // One path serves both directions: GET loads the check and POST sends the answers, so the method
  // decides which of them fails.
  const tool = `/api/v2/animal-health/${await petId()}/tools/body_condition`
  await openProfile(page)
  await expect(shown(page, 'HealthToolRow-body_condition')).toBeVisible()
  // Set only once the profile has loaded, so that the failure is left for opening the check.
  await failOnce('500', 'GET', tool)
  await shown(page, 'HealthToolRow-body_condition').click()
  await closeDialog(page, 'Server unreachable')

  await shown(page, 'HealthToolRow-body_condition').click()
  await expect(shown(page, 'QuestionnaireFooterButton')).toBeEnabled()
  // A refusal with 422 leads to the screen with the retry button and no dialog is closed here,
  // while the 500 and the lost network below each bring one up over it.
  await failOnce('422', 'POST', tool)
  await answer(page, heavyDog)
  const retry = shown(page, 'EvaluationRetry')
  await expectAccessible(retry)
  await page.setViewportSize({ width: 1280, height: 800 })
  expect((await shown(page, 'EvaluationClose').boundingBox())!.x).toBeLessThan(880) // within the column

  await failOnce('500', 'POST', tool)
  await retry.click()
  await closeDialog(page, 'Server unreachable')
  await loseNetwork(page)
  await retry.click()
  await closeDialog(page, 'You are offline')
  await page.context().setOffline(false)
  // No question is answered again after the first attempt. The same overweight result therefore
  // shows that the answers survived all three failures.
  await retry.click()
  await expect(shown(page, 'ResultCard')).toContainText('Rex seems to be overweight')
})

test.describe('of a pet that was checked', () => {
  // Replaces the pet given at the top of the file for this group: this one has a weight and three
  // earlier results.
  test.use({
    ownerHas: {
      animals: [
        { name: 'Rex', race: 'Labrador Retriever', birthdate: '2020-05-01', gender: 'y', weightInGrams: 31500 },
      ],
      healthResults: [
        { animal: 'Rex', tool: 'body_condition', result: 'overweight', daysAgo: 20 },
        { animal: 'Rex', tool: 'dental_assessment_dog', result: 'healthy', daysAgo: 10 },
        { animal: 'Rex', tool: 'weight_tracker', result: '31500', daysAgo: 5 },
      ],
    },
  })

  test('the stored result opens at once, is retaken, and the list shows the new one', async ({
    page,
    owner: _owner,
  }) => {
    await openProfile(page)
    await shown(page, 'AnimalHealthAssessmentsSectionHeader').click()
    const cards = shown(page, 'SeeAllHealthToolsScreen').getByTestId('HealthToolCard')
    // A list of patterns checks number and order together. The cards run from the newest result to
    // the oldest, 5, 10 and 20 days, so the last one is body condition.
    await expect(cards).toHaveText([/Weight/, /Teeth/, /Body condition/])
    await cards.last().click()
    // No questions come first here, unlike in a check without a stored result.
    await expect(shown(page, 'ResultHeader')).toContainText('Result from')
    await shown(page, 'ResultFooterButton').click()
    await expect(shown(page, 'ResultHeader')).toContainText('Advice')
    await shown(page, 'ResultFooterButton').click()
    await shown(page, 'ResultFooterCheckAgainButton').click()
    await answer(page, [undefined, 'Yes, with a light touch', 'Slightly narrower', ['None of these']])
    await expect(shown(page, 'ResultCard')).toContainText('Rex')
    await shown(page, 'ResultFooterButton').click()
    await expect(shown(page, 'ResultFooterButton')).toHaveText('Close')
    await shown(page, 'ResultFooterButton').click()
    await expect(cards.filter({ hasText: 'Healthy weight' })).toHaveCount(1)
  })

  test('a result that expires asks for a new one on Home, in the badge, the list and the profile', async ({
    page,
    request,
    clinic,
    petId,
  }) => {
    const badge = page.getByTestId('TabNavigationItem_Animals').getByText('1', { exact: true })
    // Expired before the page opens, so that the first data the app loads already holds it.
    await request.post(`${clinic}/expire-health-tool`, { data: { animalId: await petId(), tool: 'body_condition' } })
    await page.goto('/')
    // The old finding stays readable on Home although it has expired.
    await expect(page.getByTestId('HealthToolCard').getByText('Overweight')).toBeVisible()
    await expect(badge).toBeVisible()

    await page.getByTestId('TabNavigationItem_Animals').click()
    await expect(page.getByText('New self-check')).toBeVisible()
    // Looking at the list is enough to clear the badge; the check itself has not been retaken yet.
    await expect(badge).toHaveCount(0)
    await shown(page, /^AnimalListItem-\d+$/).click()
    await expect(shown(page, 'HealthToolRow-body_condition')).toContainText('Update now')
    await shown(page, 'HealthToolRow-body_condition').click()
    // An expired result is not opened again: the row leads to the introduction.
    await expect(shown(page, 'InitialViewTitle')).toBeVisible()
  })
})
