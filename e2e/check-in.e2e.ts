/*
 * Asks owners how their pet is after a consultation, after a referral and before a case is closed,
 * and checks what their answers send and where they lead. Each group gives its owner a check-in of
 * one type, which opens by itself on Home or through a link. The later tests turn to order: a
 * check-in may come while a call or a payment is open, so answers are held or replaced to fix
 * which of them comes first. Coming back to the application makes it ask for check-ins again.
 */
import type { Page } from '@playwright/test'
import { expectAccessible } from './accessibility'
import { comeBack } from './come-back'
import { openTimes, test as bookingTest } from './booking'
import { holdAnswer } from './network'
import { expectNotice } from './notice'
import { pressTwice } from './press-twice'
import { expect, test } from './vet'

/**
 * An owner with one pet and one check-in of the given type, which decides the questions that are
 * asked.
 */
const askedAs = (type: string) => ({ animals: [{ name: 'Rex' }], checkins: [{ animal: 'Rex', type }] })
/** Of whom the vet may call as well. */
const askedAndBooked = { ...askedAs('veterinarian'), appointments: [{ animal: 'Rex', startsInMinutes: -1 }] }

const dialogOf = (page: Page) => page.getByTestId('CheckinFlowDialog')
const answer = (page: Page, name: string) => page.getByTestId(`CheckinAnswer-${name}`)

test.describe('after a consultation', () => {
  test.use({ ownerHas: askedAs('veterinarian') })

  test('owners tell how their pet is, and see what else may help', async ({ page, owner: _owner }) => {
    await page.goto('/')
    await expectAccessible(answer(page, 'symptoms_improved'))
    // The second press must not count as an answer to the question that follows, nor send anything
    // twice.
    await pressTwice(answer(page, 'symptoms_improved'))
    await expectAccessible(answer(page, 'issues_resolved'))
    // The wait begins before the last answer, so the request is caught whether it leaves with that
    // press or on the way Home. The method tells it from the requests that load check-ins.
    const submitted = page.waitForRequest(request => request.method() === 'PUT' && /check-ins/.test(request.url()))
    await answer(page, 'issues_resolved').click()
    await expectAccessible(page.getByTestId('CheckinRecommendation-food').getByText('-20%'))
    await pressTwice(page.getByTestId('CheckinGoHome'))
    // Both answers travel in one body, although they were given on two screens.
    expect((await submitted).postDataJSON()).toEqual({
      symptoms: 'symptoms_improved',
      assistance: 'assistance_issues_resolved',
    })
    await expect(dialogOf(page)).toBeHidden()

    // The application asks once more, and the answered check-in must not open again. The check
    // waits for the response, since a dialog is also hidden before any answer has come.
    await comeBack(page)
    await page.waitForResponse(/check-ins/)
    await expect(dialogOf(page)).toBeHidden()
  })

  test('a follow-up leads on to its booking', async ({ page, owner: _owner }) => {
    await page.goto('/')
    await answer(page, 'symptoms_worsened').click()
    await pressTwice(answer(page, 'book_followup'))
    await expect(page.getByTestId('CaseInformationDescription')).toBeVisible()
    await expect(dialogOf(page)).toBeHidden()
  })

  test('the browser’s back button closes it like its own controls', async ({ page, owner: _owner }) => {
    await page.goto('/')
    await answer(page, 'still_present').click()
    await expect(answer(page, 'wait')).toBeVisible()
    const submitted = page.waitForRequest(request => request.method() === 'PUT' && /check-ins/.test(request.url()))
    await page.goBack()
    // One question was answered before going back, so the body holds the symptoms and no
    // assistance.
    expect((await submitted).postDataJSON()).toEqual({ symptoms: 'symptoms_present' })
    await expect(dialogOf(page)).toBeHidden()
    await expect(page.getByTestId('HomeScreen')).toBeVisible()
  })

  test('a link opens it while the application is open, and after a failure', async ({
    page,
    request,
    clinic,
    owner,
  }) => {
    // Without a limit on its uses this route keeps failing until it is removed below, so the link
    // arrives while the connection is still lost.
    await page.route('**/check-ins?*', route => route.abort())
    await page.goto('/')
    const offline = page.getByRole('dialog', { name: 'You are offline' })
    const close = () => offline.getByTestId('TestDialogButtonPrimary').click()
    await close()
    // Playwright runs this handler whenever the dialog turns up before an action or a check, so
    // the steps below needn't expect it.
    await page.addLocatorHandler(offline, close) // it comes again while the connection stays lost
    const send = async () => {
      const sent = await request.post(`${clinic}/link`, { data: { link: 'quilmar://check-in', to: owner.email } })
      return ((await sent.json()) as { reached: number }).reached
    }
    // Repeats the post until one open application has been reached.
    await expect.poll(send).toBe(1)
    const retry = page.getByRole('button', { name: 'Retry' })
    await expectAccessible(retry)
    // The connection is back before "Retry" is pressed; in the other order the retry would fail as
    // well.
    await page.unroute('**/check-ins?*')
    await retry.click()
    await expect(answer(page, 'symptoms_improved')).toBeVisible()
  })

  test('a link opens it together with the application', async ({ page, owner: _owner }) => {
    // Here the link is part of the first address, so no running application has to receive it.
    await page.goto('/?link=quilmar://check-in')
    await answer(page, 'still_present').click()
    await answer(page, 'remind_me').click()
    await page.getByTestId('CheckinCloseIcon').click()
    await expect(dialogOf(page)).toBeHidden()
    await expect(page.getByTestId('HomeScreen')).toBeVisible()
  })
})

test.describe('after a referral', () => {
  test.use({ ownerHas: askedAs('clinic') })

  test('owners tell whether they were at the clinic', async ({ page, owner: _owner }) => {
    await page.goto('/')
    await expectAccessible(answer(page, 'planning_visit'))
    await answer(page, 'planning_visit').click()
    await answer(page, 'ask_me_again').click()
    await expectAccessible(page.getByTestId('CheckinRecommendation-articles'))
    await page.getByTestId('CheckinCloseIcon').click()
    await expect(dialogOf(page)).toBeHidden()
  })
})

test.describe('before a case is closed', () => {
  test.use({ ownerHas: askedAs('resolution_check') })

  test('owners rate it and write, also when the connection was lost meanwhile', async ({ page, owner: _owner }) => {
    await page.goto('/')
    await expectAccessible(answer(page, 'fully_recovered'))
    await answer(page, 'fully_recovered').click()
    const stars = page.getByRole('radio')
    await expectAccessible(stars.first())
    // The first rating is lost with the connection, and the fourth star has to be pressed a second
    // time after the dialog.
    await page.route('**/csat', route => route.abort(), { times: 1 })
    await stars.nth(3).click()
    await page.getByTestId('TestDialogButtonPrimary').click()
    await stars.nth(3).click()
    await expectAccessible(page.getByTestId('CheckinShareFeedback'))
    await page.getByTestId('CheckinShareFeedback').click()

    const comment = page.getByTestId('CheckinFeedbackTextArea')
    // Three spaces are no comment: the button stays disabled until something else is written.
    await comment.fill('   ')
    await expect(page.getByTestId('SendFeedbackButton')).toBeDisabled()
    await comment.fill('She took her time.')
    await expectAccessible(comment)
    // This time the server answers, but refuses. The text must still be there, because the next
    // press sends it again and that one gets through.
    await page.route('**/csat', route => route.fulfill({ status: 422, json: {} }), { times: 1 })
    await page.getByTestId('SendFeedbackButton').click()
    await page.getByTestId('ConfirmDialogButton').click()
    await expect(comment).toHaveValue('She took her time.')
    await expectNotice(page, 'Feedback received', () => page.getByTestId('SendFeedbackButton').click())
    await expect(page.getByTestId('HomeScreen')).toBeVisible()
  })
})

test.describe('a check-in never covers', () => {
  test.use({ ownerHas: askedAndBooked })

  test('a call that was answered before it came, or while it was open', async ({ page, vet }) => {
    // Holding the check-ins lets the call be answered first. Without this the dialog could open
    // before the vet calls.
    const checkIns = await holdAnswer(page, '**/check-ins?*')
    await page.goto('/')
    await checkIns.asked
    await vet('call')
    await page.getByTestId('AnswerCallButton').click()
    await expect(page.getByTestId('VideoRoom')).toBeVisible()
    // The answer arrives in the middle of the call, and coming back asks again; neither may bring
    // up the dialog.
    await checkIns.give()
    await comeBack(page)
    await expect(dialogOf(page)).toBeHidden()

    await vet('show-picture')
    await expect(page.getByTestId('CountDownTimer')).toBeVisible()
    await vet('hang-up')
    await page.getByTestId('PostConsultationFeedbackSkipButton').click()
    // Each round comes back once more and gives the question five seconds. A single return might
    // fall into the time when the sheet is still closing, and nothing would be asked afterwards.
    await expect(async () => {
      await comeBack(page) // while the sheet still closes, nothing is asked
      await expect(answer(page, 'still_present')).toBeVisible({ timeout: 5000 })
    }).toPass()
    // The other order: the check-in is open already when this call comes, and must make way for
    // it.
    await vet('call')
    await page.getByTestId('AnswerCallButton').click()
    await expect(page.getByTestId('VideoRoom')).toBeVisible()
    await expect(dialogOf(page)).toBeHidden()

    await vet('show-picture')
    await expect(page.getByTestId('CountDownTimer')).toBeVisible()
    await vet('hang-up')
    await page.getByTestId('PostConsultationFeedbackSkipButton').click({ timeout: 10_000 }) // above the check-in
    // After the feedback the check-in is there again: the call put it aside without ending it.
    await expect(dialogOf(page)).toBeVisible()
  })
})

test.describe('with a booked vet', () => {
  test.use({ ownerHas: askedAndBooked })

  test('a call that was declined holds no check-in back', async ({ page, vet }) => {
    // The header lets the page read this answer even if the service has another origin, since a
    // made-up response carries no such permission of its own.
    const none = { headers: { 'Access-Control-Allow-Origin': '*' }, json: { data: [] } }
    // The first request finds no check-in, so nothing lies over the call. The request after the
    // declined call reaches the server, which has one.
    await page.route('**/check-ins?*', route => route.fulfill(none), { times: 1 })
    // Begun before the page is opened, because the response may come while it still loads.
    const asked = page.waitForResponse(/check-ins/)
    await page.goto('/')
    await asked
    await vet('call')
    await page.getByTestId('DeclineCallButton').click()
    await expect(page.getByTestId('IncomingCall')).toBeHidden()
    await comeBack(page)
    await expect(answer(page, 'still_present')).toBeVisible()
  })
})

// Takes the place of the owner whom the booking module sets up, who has a pet but no check-in.
bookingTest.use({ ownerHas: askedAs('veterinarian') })

bookingTest('a check-in never covers a payment, also when a link asks for it', async ({ page, decide, owner }) => {
  await openTimes(page, decide)
  await page.getByTestId('SlotListItem-0').click()
  await page.getByTestId('PayNowButton').click()
  // The payment is a page within a frame, so its button has to be looked up inside that frame.
  const payButton = page.getByTestId('SingleConsultationWebView').contentFrame().getByTestId('PayButton')
  await expect(payButton).toBeVisible()

  await decide('link', { link: 'quilmar://check-in', to: owner.email })
  // Reads the analytics that the page records. They tell that the link was dealt with, without
  // which a hidden dialog would prove nothing.
  const shownScreens = () => page.evaluate(() => JSON.stringify(globalThis.developmentRecord?.appAnalytics))
  await expect.poll(shownScreens).toContain('CheckinFlowDeeplink')
  // A trial makes the checks of a click without pressing, so the payment is not carried out.
  await payButton.click({ trial: true }) // nothing lies above it
  await expect(dialogOf(page)).toBeHidden()
})
