/*
 * Follows a loaded account from the faked service through `useUser` and the store's listener to
 * error reports, customer messaging and the stored uuid.
 */
import { createHash } from 'node:crypto'
import { act, renderHook, waitFor } from '@testing-library/react'
import { Provider } from 'react-redux'
import { Sentry } from '~/packages/monitoring'
import { createServiceStore, fakeService } from '../fixtures'
import { getPersistedUserUUID } from './persisted-uuid'
import { useUser } from './use-user'

/**
 * The user can't be read directly, so this sends a message and looks at whom the newest report
 * names.
 */
const reportedUser = () => {
  Sentry.captureMessage('Something happened')
  const { user } = Object(globalThis.developmentRecord?.errorReports?.at(-1)) as { user?: object }
  return user
}

test('outside services learn whose device this is each time the account was loaded', async () => {
  const answers: Record<string, unknown> = {
    'GET /api/v2/user': { data: { uuid: 'owner-7', email: ' Ada@Example.com ', countryId: 826 } },
  }
  fakeService(answers)
  jest.spyOn(console, 'warn').mockImplementation()
  const store = createServiceStore()
  const { result: account } = renderHook(useUser, {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  })
  // Before the answer there is only the sign-up flag from the slice.
  expect(account.current.user).toEqual({ isSignUp: false })
  await waitFor(() => expect(account.current.user.uuid).toBe('owner-7'))

  // The digest is taken from the address without its outer spaces and in small letters, while the
  // error report keeps it as the service wrote it.
  const digest = createHash('md5').update('ada@example.com').digest('hex')
  await waitFor(() => expect(globalThis.developmentRecord?.customerMessaging).toEqual([{ userId: digest }]))
  expect(reportedUser()).toEqual({ id: 'owner-7', email: ' Ada@Example.com ' })
  expect(getPersistedUserUUID()).toBe('owner-7')

  // The fake looks answers up at each request, so the refetch gets this one. An empty uuid clears
  // the reported user.
  answers['GET /api/v2/user'] = { data: { uuid: '' } }
  await act(() => account.current.refetchUser())
  expect(reportedUser()).toBeUndefined()
})
