/*
 * Leaves one health check for another, by a message about a different pet and by the advice at the
 * end of a result. The owner has a dog with two earlier results and a cat. The first test goes two
 * steps into the dog's questions, opens the cat's check from a banner and goes back; the second
 * starts from the dog's stored result and walks through the recommendations.
 */
import { expect, test } from './outside'
import { openProfile } from './profile'
import { shown } from './shown'

test.use({
  permissions: ['camera', 'microphone', 'notifications'],
  ownerHas: {
    animals: [
      { name: 'Rex', race: 'Labrador Retriever', birthdate: '2020-05-01', gender: 'y', weightInGrams: 31500 },
      { name: 'Mittens', type: 'cat', birthdate: '2021-05-01', gender: 'x' },
    ],
    healthResults: [
      { animal: 'Rex', tool: 'body_condition', result: 'overweight', daysAgo: 20 },
      { animal: 'Rex', tool: 'weight_tracker', result: '31500', daysAgo: 5 },
    ],
  },
})

test('a message about the cat begins her check, and leaves the dog’s answers where they were', async ({
  page,
  petId,
  send,
}) => {
  await openProfile(page, 'Rex')
  await shown(page, 'HealthToolRow-dental_assessment_dog').click()
  const counter = shown(page, 'QuestionnaireHeaderStepsCount')
  await shown(page, 'QuestionnaireFooterButton').click()
  await expect(counter).toHaveText(/^1 of/)
  await shown(page, 'QuestionnaireFooterButton').click()
  await expect(counter).toHaveText(/^2 of/)

  // The cat's id is known once the owner's data exist, so the link is put together while the test
  // runs.
  const link = `quilmar://animals/${await petId('Mittens')}/health-tools/dental_assessment_cat`
  await send('push', { notification: { title: 'Clinic', body: 'Mittens' }, data: { link } })
  await page.getByTestId('PushBanner').click()
  await expect(shown(page, 'InitialView')).toContainText('Mittens')
  await page.goBack()
  // Still the second step: a check that had been started anew would not stand at 2.
  await expect(counter).toHaveText(/^2 of/)
})

test('from the result of one check another one begins', async ({ page, owner: _owner }) => {
  await openProfile(page, 'Rex')
  await shown(page, 'HealthToolRow-body_condition').click()
  const next = shown(page, 'ResultFooterButton')
  await next.click()
  await expect(shown(page, 'ResultHeader')).toContainText('Advice')
  await next.click()
  await shown(page, 'record_weight_recommendation').click()
  await shown(page, 'SeeAllHealthChecksButton').click()
  await shown(page, 'SeeAllHealthToolsScreen').getByTestId('HealthToolCard').filter({ hasText: 'Dental' }).click()
  await expect(shown(page, 'InitialViewTitle')).toBeVisible()
  // The earlier result must be gone, not just covered, so its header is counted.
  await expect(shown(page, 'ResultHeader')).toHaveCount(0)
})
