/*
 * Follows an appointment as Home shows it: in the queue, about to start, running, ended, and asked
 * about afterwards. The vet fixture plays the other side by request, while page.clock and
 * holdAnswer decide when the browser's time passes and when an answer arrives. Groups replace
 * ownerHas, so each begins with its own appointment or check-in.
 */
import { expectAccessible } from './accessibility'
import { comeBack } from './come-back'
import { holdAnswer } from './network'
import { expect, test } from './vet'
import { pressTwice } from './press-twice'

test('a consultation that runs is joined from Home, and Home is there again afterwards', async ({ page, vet }) => {
  await page.goto('/')
  // The fixture's appointment began a minute ago, so Home offers the call and not yet the open
  // case.
  await expectAccessible(page.getByTestId('OngoingAppointmentListItem-join-button'))
  await expect(page.getByTestId('OpenCaseAnimal')).toHaveCount(0)
  // A hurried second press must not keep the owner from the room.
  await pressTwice(page.getByTestId('OngoingAppointmentListItem-join-button'))
  await expect(page.getByTestId('VideoRoom')).toBeVisible()
  await vet('show-picture')
  await expect(page.getByTestId('CountDownTimer')).toBeVisible()
  await vet('hang-up')
  await page.getByTestId('PostConsultationFeedbackSkipButton').click()

  // The journal ends the consultation, although its time isn't over.
  await vet('journal')
  // Leaving Home and returning lets it show what the journal has changed.
  await page.getByTestId('TabNavigationItem_Cases').click()
  await page.getByTestId('TabNavigationItem_Home').click()
  await expectAccessible(page.getByTestId('OpenCaseAnimal'))
  await expect(page.getByTestId('OngoingAppointmentsList')).toHaveCount(0)
  await page.getByTestId('OpenCaseAnimal').click()
  await expect(page.getByTestId('AppointmentJournal')).toBeVisible()
  await page.getByTestId('BackBtn').filter({ visible: true }).click()
  await expect(page.getByTestId('OpenCaseAnimal')).toBeVisible()
})

test.describe('booked for the next minute', () => {
  test.use({ ownerHas: { animals: [{ name: 'Rex' }], appointments: [{ animal: 'Rex', startsInMinutes: 1 }] } })

  test('who stays on Home finds the way into the call there, and who comes back sees that it is over', async ({
    page,
    vet,
  }) => {
    // Installed before the first load, so the page's timers run on this clock from the start.
    await page.clock.install()
    await page.goto('/')
    await expect(page.getByTestId('BookedAnimal')).toBeVisible()
    // A hundred seconds, 40 past the start set at one minute. Just the browser's clock moves; the
    // service's stays as it was.
    await page.clock.runFor('01:40')
    await expect(page.getByTestId('OngoingAppointmentListItem-join-button')).toBeVisible()
    await expect(page.getByTestId('BookedAnimal')).toHaveCount(0)

    await vet('journal')
    await comeBack(page)
    await expect(page.getByTestId('OpenCaseAnimal')).toBeVisible()
    await expect(page.getByTestId('OngoingAppointmentsList')).toHaveCount(0)
  })
})

test.describe('asked how the pet is', () => {
  test.use({ ownerHas: { animals: [{ name: 'Rex' }], checkins: [{ animal: 'Rex', type: 'veterinarian' }] } })

  test('Home asks no longer once the answer has arrived, however late', async ({ page, owner: _owner }) => {
    // The pattern ends in digits: check-ins/12 is held, the plain list check-ins is not.
    const answer = await holdAnswer(page, /check-ins\/\d+$/)
    await page.goto('/')
    await page.getByTestId('CheckinAnswer-symptoms_improved').click()
    await page.getByTestId('CheckinAnswer-issues_resolved').click()
    await page.getByTestId('CheckinGoHome').click()
    await expect(page.getByTestId('CheckinFlowDialog')).toBeHidden()
    // Held back, the answer can't have changed Home yet; this gives the check after its arrival a
    // meaning.
    await expect(page.getByTestId('OpenCaseAnimal')).toContainText('How is Rex doing?')
    await answer.give()
    await expect(page.getByTestId('OpenCaseAnimal')).not.toContainText('How is Rex doing?')
  })
})

test.describe('in the queue', () => {
  test.use({ ownerHas: { animals: [{ name: 'Rex' }], appointments: [{ animal: 'Rex', serviceId: 5 }] } })

  test('the waiting time on Home follows the queue, and the case leads to the way out', async ({ page, vet }) => {
    await page.goto('/')
    const waiting = page.getByTestId('OpenCaseAnimal')
    await expect(waiting).toContainText('15-25 minutes')
    await expectAccessible(waiting)
    // Nothing is told before the page listens.
    await expect(async () => {
      // Each try moves the owner up again, and the short wait lets toPass come round soon if the
      // page wasn't listening.
      await vet('move-up')
      await expect(waiting).toContainText('0-7 minutes', { timeout: 1000 })
    }).toPass()

    await waiting.click()
    await expect(page.getByTestId('LeaveQueueButton')).toBeVisible()
    await page.getByTestId('BackBtn').filter({ visible: true }).click()
    await expect(waiting).toContainText('0-7 minutes')
  })
})
