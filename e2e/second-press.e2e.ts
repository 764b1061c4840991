import type { Page } from '@playwright/test'
import { openTimes, test as bookingTest } from './booking'
import { expect, test } from './journey'
import { pressTwice } from './press-twice'
import { openProfile } from './profile'
import { shown } from './shown'

/** What a second press does would have come by then. */
const waitForMore = (page: Page) => page.waitForTimeout(1500)

bookingTest('a second press on the way to the queue doesn’t join it unseen', async ({ page, decide }) => {
  const joined: string[] = []
  page.on('request', request => {
    if (request.method() === 'POST' && /queues\/appointments\/\d+$/.test(request.url())) joined.push(request.url())
  })
  await decide('journeys', { next: 'none' })
  await page.goto('/services/5/826')
  await pressTwice(page.getByTestId('ServiceDetailsScreenBookButton'))
  await page.getByTestId('CaseInformationDescription').fill('She limps.')
  await pressTwice(page.getByTestId('CaseInformationButton'))
  await expect(page.getByTestId('ConnectWithOurVetTeamButton')).toBeVisible()
  await waitForMore(page)
  expect(joined).toEqual([])
})

bookingTest('a second press on a dialog doesn’t take the time beneath it', async ({ page, decide }) => {
  await openTimes(page, decide)
  await decide('failures', { kind: '422', method: 'POST', path: '/api/v2/appointments/*', times: 1 })
  await page.getByTestId('SlotListItem-0').click()
  await pressTwice(page.getByTestId('GotItButton'))
  await waitForMore(page)
  await expect(page.getByTestId('SlotListItem-0')).toBeVisible()
})

test.describe('a health check', () => {
  test.use({ permissions: ['camera', 'microphone', 'notifications'], ownerHas: { animals: [{ name: 'Rex' }] } })

  test('a second press answers no question that has just come', async ({ page, owner: _owner }) => {
    const counter = shown(page, 'QuestionnaireHeaderStepsCount')
    await openProfile(page)
    await shown(page, 'HealthToolRow-body_condition').click()
    await expect(shown(page, 'QuestionnaireFooterButton')).toBeEnabled()
    await pressTwice(shown(page, 'QuestionnaireFooterButton'))
    await waitForMore(page)
    await expect(counter).toHaveText('1 of 4')
    await pressTwice(shown(page, 'QuestionnaireFooterButton'))
    await pressTwice(shown(page, 'QuestionnaireSingleChoiceQuestionOption').nth(1))
    await waitForMore(page)
    await expect(counter).toHaveText('3 of 4')
  })
})

test.describe('with a booked time', () => {
  test.use({
    permissions: ['camera', 'microphone', 'notifications'],
    ownerHas: { animals: [{ name: 'Bella' }], appointments: [{ animal: 'Bella', startsInMinutes: 600 }] },
  })

  test('a second press on the reason for cancelling doesn’t answer the next question', async ({
    page,
    owner: _owner,
  }) => {
    await page.goto('/')
    await page.getByTestId('TabNavigationItem_Cases').click()
    await page.getByTestId('CaseListItem').click()
    await page.getByTestId('AppointmentCancelButton').click()
    // Its place is that of "Go back" afterwards.
    await pressTwice(page.getByTestId('CancellationReason-emergency'))
    await waitForMore(page)
    await expect(page.getByTestId('ConfirmApptCancelButton')).toBeVisible()
  })
})
