/*
 * Lets a vet call an owner who has Home open, and follows the call to its end from either side.
 * The vet fixture plays the vet, the page plays the owner, and the tests alternate between the
 * two. Where the owner answers, the tests go on to what comes after the call: the feedback, or a
 * screen that a link opened meanwhile.
 */
import { expectAccessible } from './accessibility'
import { expectNotice } from './notice'
import { expect, test } from './vet'

// Naming the owner fixture has it set up, though its value isn't used. Home must be visible before
// a test lets the vet call.
test.beforeEach(async ({ page, owner: _owner }) => {
  await page.goto('/')
  await expect(page.getByTestId('HomeScreen')).toBeVisible()
})

test('a declined call is over, and the next one rings', async ({ page, vet }) => {
  await vet('call')
  await expectAccessible(page.getByText('Amara Okafor', { exact: true }))
  await page.getByTestId('DeclineCallButton').click()
  await expect(page.getByTestId('IncomingCall')).toBeHidden()
  await expect(page.getByTestId('HomeScreen')).toBeVisible()
  await vet('call')
  await expect(page.getByTestId('IncomingCall')).toBeVisible()
})

test('a call that the vet gives up rings no longer', async ({ page, vet }) => {
  await vet('call')
  await expect(page.getByTestId('IncomingCall')).toBeVisible()
  await vet('hang-up')
  await expect(page.getByTestId('IncomingCall')).toBeHidden()
  await expect(page.getByTestId('HomeScreen')).toBeVisible()
})

test('on a phone held sideways the owner sees who calls, and hangs up', async ({ page, vet }) => {
  await page.setViewportSize({ width: 568, height: 320 })
  await vet('call')
  // A ratio of 1 asks for the whole name within the 320 pixels of height; a name cut off at the
  // edge would fail.
  await expect(page.getByText('Amara Okafor', { exact: true })).toBeInViewport({ ratio: 1 })
  await page.getByTestId('AnswerCallButton').click()
  await page.getByTestId('PublisherPreview').click() // the owner's own picture grows
  await page.waitForTimeout(500) // to its full height
  // Playwright clicks when nothing else would receive the press, so a picture that had grown over
  // the button would fail here after five seconds.
  await page.getByTestId('EndCallButton').click({ timeout: 5000 })
  await expect(page.getByTestId('VideoRoom')).toBeHidden()
})

test('what a link opens during a call lies behind the vet', async ({ page, request, clinic, owner, vet }) => {
  await vet('call')
  await page.getByTestId('AnswerCallButton').click()
  await expect(page.getByTestId('VideoRoom')).toBeVisible()
  await request.post(`${clinic}/link`, { data: { link: 'quilmar://all-vet-tips', to: owner.email } })
  // The heading lies behind the call, where a search by role would pass it over without
  // includeHidden.
  const tips = page.getByRole('heading', { name: 'Recommended vet tips', includeHidden: true })
  // Being attached shows that the link has arrived while the call goes on. Ending the call sooner
  // would test a link opened after it.
  await expect(tips).toBeAttached()
  await page.getByTestId('EndCallButton').click()
  await page.getByTestId('PostConsultationFeedbackSkipButton').click()
  await expect(tips).toBeInViewport()
})

test('after an answered call the owner says how it was, up to a comment', async ({ page, vet }) => {
  await vet('call')
  await page.getByTestId('AnswerCallButton').click()
  await expect(page.getByTestId('VideoRoom')).toBeVisible()
  await vet('show-picture')
  await expect(page.getByTestId('CountDownTimer')).toBeVisible()
  await vet('hang-up')

  await expectAccessible(page.getByTestId('PostConsultationFeedbackSkipButton'))
  await page.getByRole('radio').nth(3).click()
  const next = page.getByTestId('ContinueButton')
  // A rating alone isn't enough to go on; a reason has to be ticked first.
  await expect(next).toBeDisabled()
  await page.getByRole('checkbox', { name: 'More useful advice' }).click()
  await expectAccessible(next)
  await next.click()
  await page.getByTestId('ShareFeedbackButton').click()

  const comment = page.getByTestId('FeedbackInput')
  await comment.fill('She took her time.')
  await expectAccessible(comment)
  // Aborts one request alone, so the first press of the button fails and the second one reaches
  // the server.
  await page.route('**/rating', route => route.abort(), { times: 1 })
  await page.getByTestId('SubmitButton').click()
  await page.getByRole('dialog', { name: 'You are offline' }).getByRole('button').click()
  // The comment must outlast the failure, since the second attempt sends what still stands in the
  // field.
  await expect(comment).toHaveValue('She took her time.')
  await expectNotice(page, 'Feedback received', () => page.getByTestId('SubmitButton').click())
  await expect(page.getByTestId('HomeScreen')).toBeVisible()
})
