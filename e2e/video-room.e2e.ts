/*
 * Plays video calls between an owner in the browser page and a vet whose moves are given as
 * commands through the vet fixture. The first group runs once for each edition and begins each
 * test with a call already answered, then takes it through chat, a lost connection or a failure. A
 * script put into the page before it loads collects media tracks, and tests count the live ones to
 * see devices opened and released. The second group uses touch events to scroll and close what
 * lies over the picture.
 */
import type { Page } from '@playwright/test'
import { expectAccessible } from './accessibility'
import { pressTwice } from './press-twice'
import { expect, test } from './vet'

interface Watched {
  tracks: MediaStreamTrack[]
}

/** Remembers each camera and microphone that is switched on. */
const watchDevices = () => {
  // Playwright sends this function to the page as text, so it can use browser globals but nothing
  // from the surrounding module.
  const { mediaDevices } = navigator
  // Without bind the saved method would lose its mediaDevices receiver, and the browser would
  // reject the call.
  const open = mediaDevices.getUserMedia.bind(mediaDevices)
  const tracks: MediaStreamTrack[] = []
  Object.assign(window, { tracks })
  mediaDevices.getUserMedia = async wanted => {
    const stream = await open(wanted)
    tracks.push(...stream.getTracks())
    return stream
  }
}

/**
 * Tracks stay in the list after they end, so readyState decides. A camera switched off and on
 * again can leave three tracks there, of which two are live.
 */
const countOpenDevices = (page: Page) =>
  page.evaluate(() => (window as unknown as Watched).tracks.filter(({ readyState }) => readyState === 'live').length)

for (const edition of ['quilmar', 'grelland'] as const)
  test.describe(edition, () => {
    test.use({ edition })

    // Fixtures are set up when a test names them, so owner is asked for although its value isn't
    // used. The script has to be added before goto, because it takes effect from the next page
    // load.
    test.beforeEach(async ({ page, owner: _owner, vet }) => {
      await page.addInitScript(watchDevices)
      await page.goto('/')
      await expect(page.getByTestId('HomeScreen')).toBeVisible()
      await vet('call')
      await page.getByTestId('AnswerCallButton').click()
      await expect(page.getByTestId('AwaitingAppointmentComponent')).toBeVisible()
    })

    test('the owner waits, sees the vet, chats and hangs up', async ({ page, vet }) => {
      await expectAccessible(page.getByTestId('AwaitingAppointmentComponent'))
      await expect(page.getByTestId('ChatButton')).toBeDisabled()
      // Going back while waiting must not leave the call: the vet's picture still leads to the
      // countdown afterwards.
      await page.goBack()
      await vet('show-picture')
      await expectAccessible(page.getByTestId('CountDownTimer'))

      await vet('vet-writes', { message: 'Can you show me his ear?' })
      await page.getByTestId('ChatNewMessage').click()
      await page.getByTestId('ChatInput').fill('Is this better?')
      await page.getByTestId('ChatInput').press('Enter')
      await expect(page.getByTestId('ChatList')).toContainText('Is this better?')
      await expect(page.getByTestId('ChatInput')).toHaveValue('')
      await vet('vet-types')
      await expectAccessible(page.getByText('Amara Okafor is typing...'))
      await page.getByTestId('ChatHeader').click()
      await expect(page.getByTestId('ChatModal')).toBeHidden()

      // Devices open and close asynchronously, so the count is polled. It goes 2, then 1 with the
      // camera off, 2 with it on again, and 0 after hanging up.
      await expect.poll(() => countOpenDevices(page)).toBe(2)
      await page.getByTestId('CameraButton').click()
      await expect.poll(() => countOpenDevices(page)).toBe(1)
      await page.getByTestId('CameraButton').click()
      await expect.poll(() => countOpenDevices(page)).toBe(2)
      await page.getByTestId('EndCallButton').click()
      await expect(page.getByTestId('VideoRoom')).toBeHidden()
      await expect.poll(() => countOpenDevices(page)).toBe(0)
    })

    test('a lost connection comes back, and what could not be sent is still there', async ({ page, vet }) => {
      await vet('show-picture')
      await page.getByTestId('ChatButton').click()
      await vet('lose-connection')
      await expect(page.getByTestId('ReconnectingCallScreen')).toBeAttached()
      const field = page.getByTestId('ChatInput')
      await field.fill('He is breathing fast.')
      await field.press('Enter')
      await expect(page.getByRole('alert')).toBeVisible()
      await expect(field).toHaveValue('He is breathing fast.')

      await vet('regain-connection')
      await expect(page.getByTestId('ReconnectingCallScreen')).toBeHidden()
      // Nothing is typed again: Enter sends the text that the failed attempt left in the field.
      await field.press('Enter')
      await expect(page.getByTestId('ChatList')).toContainText('He is breathing fast.')
    })

    test('after a failed call the next one rings and gets a room of its own', async ({ page, vet }) => {
      await vet('show-picture')
      await page.getByTestId('ChatButton').click()
      await vet('break-session')
      await expectAccessible(page.getByTestId('cancel-call-button'))
      await vet('call')
      await page.getByTestId('AnswerCallButton').click()
      await expect(page.getByTestId('AwaitingAppointmentComponent')).toBeVisible()
      await expect(page.getByTestId('cancel-call-button')).toBeHidden()
      await vet('show-picture')
      await expect(page.getByTestId('CountDownTimer')).toBeVisible()
      await vet('hang-up')
      await expect(page.getByTestId('VideoRoom')).toBeHidden()
      await expect.poll(() => countOpenDevices(page)).toBe(0)
    })

    test('calls that keep failing go on in the browser where the edition has it', async ({ page, vet }) => {
      await vet('break-session')
      await expect(page.getByTestId('continue-in-browser-button')).toBeHidden()
      await page.getByTestId('cancel-call-button').click()
      await expect(page.getByTestId('VideoRoom')).toBeHidden()

      await vet('call')
      await page.getByTestId('AnswerCallButton').click()
      await expect(page.getByTestId('AwaitingAppointmentComponent')).toBeVisible()
      await vet('break-session')
      // Waiting for the cancel button shows that the failure screen has come; before that, the
      // browser button would count as hidden in either edition.
      await expect(page.getByTestId('cancel-call-button')).toBeVisible()
      const inBrowser = page.getByTestId('continue-in-browser-button')
      if (edition === 'grelland') return expect(inBrowser).toBeHidden()

      // Started before the click and awaited after it, so that a popup that opens at once isn't
      // missed.
      const opened = page.waitForEvent('popup')
      await inBrowser.click()
      const meetingRoom = await opened
      await expect(meetingRoom.getByText('Sign in to join the vet')).toBeVisible()
      expect(meetingRoom.url()).toMatch(/\/uk\/appointments\/\d+\/meeting-room$/)
      await expect(page.getByTestId('VideoRoom')).toBeHidden()
    })
  })

/** A finger moves down from a place of the window. */
const pullDown = async (page: Page, { x, y }: { x: number; y: number }) => {
  // Touch events go through the Chrome DevTools Protocol, which ties this helper to Chromium. Ten
  // moves of 25 pixels take the finger 250 down, from y 300 to 550 for example; touchEnd carries
  // an empty list because no finger is left on the glass.
  const glass = await page.context().newCDPSession(page)
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', down?: number) =>
    glass.send('Input.dispatchTouchEvent', { type, touchPoints: down === undefined ? [] : [{ x, y: y + down }] })
  await touch('touchStart', 0)
  for (let down = 25; down <= 250; down += 25) await touch('touchMove', down)
  await touch('touchEnd')
}

test.describe('what lies over the vet', () => {
  test.use({ hasTouch: true })

  test('stays while a finger reads back, and is closed by a pull at its top or by "Back"', async ({ page, vet }) => {
    await page.goto('/')
    await vet('call')
    await page.getByTestId('AnswerCallButton').click()
    await vet('show-picture')
    await page.getByTestId('ChatButton').click()
    const list = page.getByTestId('ChatList')
    for (let line = 1; line <= 20; line++) await vet('vet-writes', { message: `Line ${line}` })
    await expect(list.getByText('Line 20', { exact: true })).toBeInViewport()
    await expect(async () => {
      await pullDown(page, { x: 195, y: 300 })
      await expect(list.getByText('Line 1', { exact: true })).toBeInViewport({ timeout: 500 })
    }).toPass()
    // The same movement starting higher, at y 120, closes the chat instead of scrolling it.
    await pullDown(page, { x: 195, y: 120 })
    await expect(page.getByTestId('ChatModal')).toBeHidden()

    for (const [button, sheet] of [
      ['ChatButton', 'ChatModal'],
      ['MoreOptionsButton', 'VideoCallMoreOptions'],
    ] as const) {
      await page.getByTestId(button).click()
      await expect(page.getByTestId(sheet)).toBeVisible()
      await page.goBack()
      await expect(page.getByTestId(sheet)).toBeHidden()
      await expect(page.getByTestId('CountDownTimer')).toBeVisible()
    }
    await page.getByTestId('MoreOptionsButton').click()
    await pressTwice(page.getByTestId('SpeakerOption')) // chooses no way to hear the vet that has just come
    await expect(page.getByTestId('AudioRoute_Speaker')).toBeVisible()
  })
})
