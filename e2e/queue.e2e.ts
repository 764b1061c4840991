import type { Page } from '@playwright/test'
import { expectAccessible } from './accessibility'
import { test } from './booking'
import { expect } from './journey'
import { pressTwice } from './press-twice'

/** From a service through all its questions to the last step. */
const answerQuestions = async (page: Page, serviceId: number) => {
  await page.goto(`/services/${serviceId}/826`)
  await page.getByTestId('ServiceDetailsScreenBookButton').click()
  await page.getByTestId('TriageWelcomeScreenSubmit').click()
  await page.getByText('Something else').click()
  await page.getByText('Feels warm').click()
  await page.getByTestId('MultipleChoiceScreenSubmitButton').click()
  await page.getByTestId('NumericInputScreenInput').fill('2')
  await page.getByTestId('NumericInputScreenSubmit').click()
  await page.getByTestId('TriageFreeTextInputAnswer').fill('Grass')
  await page.getByTestId('FreeTextInputScreenSubmit').click()
  await page.getByTestId('TriageFreeTextAreaAnswer').fill('It began after our walk.')
  await page.getByTestId('FreeTextAreaScreenSubmit').click()
  await page.getByTestId('MediaUploadScreenNext').click()
  await page.getByTestId('RecommendationScreenPrimaryButton').click()
}

test('the questions of a service lead to the vet team’s queue, up to the tab "Home"', async ({
  page,
  owner: _owner,
}) => {
  await answerQuestions(page, 5)
  await expectAccessible(page.getByTestId('ConnectWithOurVetTeamButton'))
  await pressTwice(page.getByTestId('ConnectWithOurVetTeamButton'))
  await pressTwice(page.getByTestId('GotItButton'))
  await pressTwice(page.getByTestId('SkipButton'))
  await expect(page.getByTestId('HomeScreen')).toBeVisible()
})

test('they lead to a prescription as well, though the answer to the request gets lost', async ({
  page,
  owner: _owner,
}) => {
  await answerQuestions(page, 6)
  await expectAccessible(page.getByTestId('RequestPrescriptionButton'))
  await page.route(
    /queues\/appointments\/\d+\?/,
    async route => {
      await route.fetch()
      await route.abort()
    },
    { times: 1 },
  )
  await pressTwice(page.getByTestId('RequestPrescriptionButton'))
  await expect(page.getByText('Prescription requested')).toBeVisible()
  await expect(page.getByText('You are offline')).toHaveCount(0)
  await expect(page.getByTestId('HomeScreen')).toBeVisible()
})
