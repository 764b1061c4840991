/*
 * Tests both ends of a change of address: the account screen that keeps asking whether the check
 * is over, and the dialog that the link opens. The first group runs the real slice, middleware and
 * section in a store with a fake service, and reads the stored reference to see whether the check
 * is still pending. The second group watches the request and the open routes.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react'
import i18n from '~/packages/localisation'
import { DialogType, navigate, type RouteEntry } from '~/packages/navigation'
import { openRoutes, openScreens, plainScreens } from '~/packages/navigation/fixtures'
import { useUser } from '~/packages/service-access'
import { createServiceStore, fakeService, mockUser, type Answers } from '~/packages/service-access/fixtures'
import { asyncStore } from '~/packages/storage'
import { ConfirmEmailSection } from './confirm-email-section'
import { editEmailReducers, EMAIL_VERIFICATION_REF_KEY, startedVerification } from './email-verification-slice'
import { EmailVerificationSuccessScreen } from './email-verification-success-screen'
import { emailVerifiedMiddleware } from './email-verified-middleware'

const CHECK = 'GET /api/v2/verification/check/ref-1'
const VERIFY = 'POST /api/v2/verification/email/verify'

beforeAll(() => i18n.changeLanguage('en_GB'))

/**
 * Prints the user's address, which shows whether the account has been loaded again.
 */
const Account = () => (
  <>
    <ConfirmEmailSection />
    <p>{useUser().user.email}</p>
  </>
)

describe('a pending address', () => {
  const open = async (answers: Answers) => {
    // Written into the caller's own object, which the fake service goes on reading: a test changes
    // its fields later to change the answers.
    answers['GET /api/v2/user'] = { data: mockUser }
    const requests = fakeService(answers)
    // The middleware stores and removes the reference. Without it readPending would find nothing
    // from the start.
    const store = createServiceStore(editEmailReducers, [emailVerifiedMiddleware])
    store.dispatch(startedVerification({ verificationRef: 'ref-1' }))
    openScreens(
      [{ name: 'EditAccountScreen', component: Account }, ...plainScreens('SelectSlot')],
      ['EditAccountScreen'],
      store,
    )
    // Waits for the check that the visit itself sets off, so that the tests begin with that
    // request already made.
    await waitFor(() => expect(requests.some(({ url }) => url.includes('/check/'))).toBe(true))
    const readPending = () => asyncStore.getItem(EMAIL_VERIFICATION_REF_KEY)
    return { readPending, countChecks: () => requests.filter(({ url }) => url.includes('/check/')).length }
  }

  test('is asked about again on return to the application, and shown until it is confirmed', async () => {
    const answers: Answers = { [CHECK]: { verificationRef: 'ref-1', isActive: true } }
    const { readPending, countChecks } = await open(answers)
    await screen.findByTestId('ConfirmEmailInformationText')
    expect(await readPending()).toBe('ref-1')
    expect(countChecks()).toBe(1)

    // An isActive of false is what useCheckVerification takes for a confirmed address.
    answers[CHECK] = { verificationRef: 'ref-1', isActive: false }
    answers['GET /api/v2/user'] = { data: { ...mockUser, email: 'new@example.com' } }
    // On the web AppState follows this event of the document, so it plays the return to the
    // application.
    fireEvent(document, new Event('visibilitychange'))
    await waitFor(async () => expect(await readPending()).toBeNull())
    expect(screen.queryByTestId('ConfirmEmailInformationText')).toBeNull()
    await screen.findByText('new@example.com')
    // One check came from the visit and one from the return.
    expect(countChecks()).toBe(2)
  })

  test('ends only where the owner sees it: a booking needs the caches', async () => {
    // Takes the promise's resolver, so the check is answered only after the owner has moved to
    // another screen.
    let answer = (_: unknown) => {}
    const { readPending } = await open({ [CHECK]: new Promise(resolve => (answer = resolve)) })
    act(() => navigate('SelectSlot'))
    answer({ verificationRef: 'ref-1', isActive: false })
    // Real time has to pass here. A waitFor would succeed at once, before the answer had any
    // chance to remove the reference.
    await act(() => new Promise(resolve => setTimeout(resolve, 50)))
    expect(await readPending()).toBe('ref-1')
    act(() => navigate('EditAccountScreen'))
    await waitFor(async () => expect(await readPending()).toBeNull())
  })
})

describe('the link in the message', () => {
  const open = (answer: unknown) => {
    const requests = fakeService({ [VERIFY]: answer })
    // The Alert route has to exist, since a refused link leads there.
    const dialogs: RouteEntry[] = [
      { name: 'EmailVerificationSuccessScreen', component: EmailVerificationSuccessScreen },
      ...plainScreens(DialogType.Alert),
    ]
    const params = { verificationRef: 'ref-1', otp: '123456', isPolicyHolder: 1 }
    openScreens(
      [...plainScreens('TabNavigator'), ...dialogs],
      ['TabNavigator', { name: 'EmailVerificationSuccessScreen', params }],
      createServiceStore(),
    )
    return requests
  }

  test('is thanked for once the service has taken it', async () => {
    let answer = (_: unknown) => {}
    const requests = open(new Promise(resolve => (answer = resolve)))
    await waitFor(() => expect(requests).toHaveLength(1))
    // The 1 in the route's params has become true in the request.
    expect(await requests[0]!.json()).toEqual({ verificationRef: 'ref-1', otp: '123456', isPolicyHolder: true })
    // The request is still open at this point, so thanks would come too early.
    expect(screen.queryByTestId('EmailVerificationSuccess')).toBeNull()
    answer({ data: null })
    await screen.findByTestId('EmailVerificationSuccess')
    // The dialog stays for 1500 ms, longer than the 1000 ms that waitFor allows by default.
    await waitFor(() => expect(openRoutes()).toEqual(['TabNavigator']), { timeout: 3000 })
  })

  test('that has been used before is not called a success', async () => {
    // The refusal closes the dialog and opens the alert, so the tabs remain beneath it.
    open(409)
    await waitFor(() => expect(openRoutes()).toEqual(['TabNavigator', 'Alert']))
  })
})
