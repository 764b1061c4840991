import type { Page } from '@playwright/test'
import { expectAccessible } from './accessibility'
import { openTimes, test } from './booking'
import { expect } from './journey'
import { expectNotice } from './notice'
import { pressTwice } from './press-twice'

/** The next request of this kind fails, which the owner is told. */
const failOnce = { kind: '500', times: 1 }

const openNewestCase = async (page: Page) => {
  await page.getByTestId('TabNavigationItem_Cases').click()
  await page.getByTestId('CaseListItem').first().click()
}

const closeFailure = async (page: Page) => {
  await page.getByRole('dialog', { name: 'Server unreachable' }).getByTestId('TestDialogButtonPrimary').click()
}

test('a booking is made and cancelled, though the service fails at first', async ({ page, decide }) => {
  await openTimes(page, decide)
  await page.getByRole('button', { name: 'Tomorrow' }).click()
  await page.getByTestId('SlotListItem-0').click()
  await page.getByTestId('PromoCodeInput').fill('free')
  await page.getByTestId('ApplyPromoCodeButton').click()
  await page.getByTestId('CompleteBookingButton').click()
  await page.getByTestId('GotItButton').click()
  await page.getByTestId('SkipButton').click()
  await openNewestCase(page)
  await page.getByTestId('appointment').click()
  await expectAccessible(page.getByTestId('CaseAppointment'))

  const cancel = async () => {
    await page.getByTestId('CaseAppointment').getByTestId('AppointmentCancelButton').click()
    await page.getByTestId('CancellationReason-issue_resolved').click()
    await pressTwice(page.getByTestId('ConfirmApptCancelButton'))
  }
  await decide('failures', { ...failOnce, method: 'PUT' })
  await cancel()
  await closeFailure(page)
  await expectNotice(page, 'Appointment cancelled', cancel)
  await expect(page.getByTestId('HomeScreen')).toBeVisible()
  await page.getByTestId('TabNavigationItem_Cases').click()
  await expect(page.getByTestId('EmptyState')).toBeVisible()
})

/** From a service, without its questions, to its last step. */
const openLastStep = async (page: Page, serviceId: number) => {
  await page.goto(`/services/${serviceId}/826`)
  await page.getByTestId('ServiceDetailsScreenBookButton').click()
  await page.getByTestId('CaseInformationDescription').fill('She limps.')
  await page.getByTestId('CaseInformationButton').click()
}

const confirmLeaving = (page: Page) => pressTwice(page.getByTestId('LeaveQueueDialog').getByTestId('Button'))

test('an owner joins the queue, sees it move and leaves it, though the service fails at first', async ({
  page,
  records,
  decide,
}) => {
  await decide('journeys', { next: 'none' })
  await openLastStep(page, 5)
  await page.getByTestId('ConnectWithOurVetTeamButton').click()
  await page.getByTestId('GotItButton').click()
  await page.getByTestId('SkipButton').click()
  await openNewestCase(page)
  const waitingTime = page.getByTestId('EstimatedWaitingTime-value')
  await expectAccessible(waitingTime)
  const before = await waitingTime.innerText()
  const [queued] = await records<{ id: number }>('/api/v2/appointments')
  await decide('move-up', { appointmentId: queued?.id })
  await expect(waitingTime).not.toHaveText(before)

  await decide('failures', { ...failOnce, path: '/api/v2/queues/*' })
  await page.getByTestId('LeaveQueueButton').click()
  await confirmLeaving(page)
  await closeFailure(page)
  await expectNotice(page, 'You have left the queue', () => confirmLeaving(page))
  await expect(page.getByTestId('HomeScreen')).toBeVisible()
  await page.getByTestId('TabNavigationItem_Cases').click()
  await expect(page.getByTestId('EmptyState')).toBeVisible()
})

test('a prescription is asked for, and the request taken back', async ({ page, decide }) => {
  await decide('journeys', { next: 'none' })
  await openLastStep(page, 6)
  await page.getByTestId('RequestPrescriptionButton').click()
  await expect(page.getByTestId('HomeScreen')).toBeVisible()
  await openNewestCase(page)
  await page.getByTestId('CancelSubmissionButton').click()
  await pressTwice(page.getByTestId('CancelSubmissionButtonDialog'))
  await expect(page.getByTestId('HomeScreen')).toBeVisible()
  await page.getByTestId('TabNavigationItem_Cases').click()
  await expect(page.getByTestId('EmptyState')).toBeVisible()
})
