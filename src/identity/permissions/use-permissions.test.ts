/*
 * Tests when a refused permission leads to the alert that offers the system's settings, for single
 * permissions and for a whole call. The platform's `check` and `request` are mocked to play the
 * system, while the alert is really rendered and clicked. A promise that waits for the alert
 * settles only after such a click, so the tests start asking first, answer the alert and await the
 * result last.
 */
import { fireEvent, renderHook, screen, waitFor } from '@testing-library/react'
import { Platform } from 'react-native'
import { permissions } from '~/packages/platform/permissions'
import type { PermissionKind, PermissionState } from './permission-states'
import { useConsultationPermissions, wasAskedForPermissions } from './use-consultation-permissions'
import { usePermissions } from './use-permissions'

const runOn = (system: string) => jest.replaceProperty(Platform, 'OS', system as typeof Platform.OS)

const isAskedAboutSettings = () => screen.queryByRole('alertdialog') !== null
const stay = () => fireEvent.click(screen.getByText('Cancel'))

// This also puts back the platform that `runOn` has replaced.
afterEach(() => jest.restoreAllMocks())

/** What the system knows before the question, and what comes of the question. */
type Question = [before: PermissionState, answer: PermissionState]

// The questions of a row are put one after the other, and the flag says whether the last of them
// offers the settings. In the longest row the first answer is `denied`, the second `blocked` and
// still silent, and only the third finds an earlier `blocked` and opens the alert.
test.each<[string, string, Question[], boolean]>([
  ['ios', 'a first refusal', [['denied', 'blocked']], false],
  ['ios', 'an earlier refusal', [['blocked', 'blocked']], true],
  ['android', 'a refusal in another session', [['denied', 'blocked']], true],
  [
    'android',
    'a second refusal',
    [
      ['denied', 'denied'],
      ['denied', 'blocked'],
    ],
    false,
  ],
  [
    'android',
    'a question that the system no longer shows',
    [
      ['denied', 'denied'],
      ['denied', 'blocked'],
      ['denied', 'blocked'],
    ],
    true,
  ],
])('%s: the settings are offered only where they are needed: %s', async (system, _name, questions, isOffered) => {
  runOn(system)
  // Rendered once for all questions of a row, because the hook remembers the last refusal between
  // them. A new render stands for a new session.
  const { result } = renderHook(usePermissions)
  const ask = () => result.current.requestPermission('camera', { title: 'Enable camera', message: '' })
  const last = questions.length - 1

  for (const [index, [before, answer]] of questions.entries()) {
    jest.spyOn(permissions, 'check').mockResolvedValue(before)
    jest.spyOn(permissions, 'request').mockResolvedValue(answer)
    const isAllowed = ask()
    if (index === last && isOffered) {
      await waitFor(() => expect(isAskedAboutSettings()).toBe(true))
      stay()
    }
    // False in both cases: after a plain refusal, and after the owner has declined the settings.
    expect(await isAllowed).toBe(false)
    expect(isAskedAboutSettings()).toBe(false)
  }
})

test('a permission that was granted in the settings counts at once', async () => {
  // The first check comes before the question, the later one after the visit to the settings. With
  // `blocked` before and no earlier refusal, the alert opens under the rules of either platform.
  jest.spyOn(permissions, 'check').mockResolvedValueOnce('blocked').mockResolvedValue('granted')
  jest.spyOn(permissions, 'request').mockResolvedValue('blocked')
  const { result } = renderHook(usePermissions)
  const isAllowed = result.current.requestPermission('camera', { title: 'Enable camera', message: '' })
  fireEvent.click(await screen.findByText('Go to settings'))
  expect(await isAllowed).toBe(true)
})

// A row names the kinds that are refused, with the rest granted, then the title of the expected
// alert and the result.
test.each<[string, Partial<Record<PermissionKind, PermissionState>>, string | undefined, boolean]>([
  ['android', { microphone: 'denied' }, undefined, true],
  ['android', { notifications: 'blocked' }, 'Enable push notifications', false],
  ['ios', { notifications: 'blocked' }, undefined, false],
  ['ios', { camera: 'blocked' }, 'Enable access', false],
])('%s: a call with %j offers the settings as "%s"', async (system, refused, title, canCall) => {
  runOn(system)
  // Check and request answer alike, so a blocked kind is still blocked when it is checked again
  // after the alert.
  const stateOf = (kind: PermissionKind) => Promise.resolve(refused[kind] ?? 'granted')
  jest.spyOn(permissions, 'check').mockImplementation(stateOf)
  jest.spyOn(permissions, 'request').mockImplementation(stateOf)

  const isAllowed = useConsultationPermissions().askForPermissions()
  if (title) {
    await screen.findByText(title)
    stay()
  }
  expect(await isAllowed).toBe(canCall)
  expect(isAskedAboutSettings()).toBe(false)
  // The mark is stored whatever the answers were.
  expect(await wasAskedForPermissions()).toBe(true)
})
