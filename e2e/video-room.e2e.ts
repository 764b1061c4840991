import type { Page } from '@playwright/test'
import { expectAccessible } from './accessibility'
import { expect, test } from './vet'

interface Watched {
  tracks: MediaStreamTrack[]
}

/** Remembers each camera and microphone that is switched on. */
const watchDevices = () => {
  const { mediaDevices } = navigator
  const open = mediaDevices.getUserMedia.bind(mediaDevices)
  const tracks: MediaStreamTrack[] = []
  Object.assign(window, { tracks })
  mediaDevices.getUserMedia = async wanted => {
    const stream = await open(wanted)
    tracks.push(...stream.getTracks())
    return stream
  }
}

const countOpenDevices = (page: Page) =>
  page.evaluate(() => (window as unknown as Watched).tracks.filter(({ readyState }) => readyState === 'live').length)

for (const edition of ['quilmar', 'grelland'] as const)
  test.describe(edition, () => {
    test.use({ edition })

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
      await expect(page.getByTestId('cancel-call-button')).toBeVisible()
      const inBrowser = page.getByTestId('continue-in-browser-button')
      if (edition === 'grelland') return expect(inBrowser).toBeHidden()

      const opened = page.waitForEvent('popup')
      await inBrowser.click()
      const meetingRoom = await opened
      await expect(meetingRoom.getByText('Sign in to join the vet')).toBeVisible()
      expect(meetingRoom.url()).toMatch(/\/uk\/appointments\/\d+\/meeting-room$/)
      await expect(page.getByTestId('VideoRoom')).toBeHidden()
    })
  })
