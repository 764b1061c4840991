/*
 * Takes one phone through an owner's time with the application: sign-up, an expired token, another
 * sign-in, sign-out and the start after that. The service runs locally behind the doubled network,
 * and the hosted page is played by calling the webview's `onMessage`. The tests build on one
 * another and must run in order: the second reads the requests of the first, the third relies on
 * the face allowed there, and the last signs out whoever the third signed in.
 */
import { Root } from '~/App/root'
import { store } from '~/App/store/store'
import { app as service } from '~/local-service/app'
import { quilmarApi, userToken } from '~/packages/service-access'
import { askedOfPhone, close, find, findAll, happen, native, open, press, type } from './owner-hands'

/**
 * Never emptied, so that the second test can look at all requests of the first.
 */
const sent: Request[] = []
native.service = request => {
  sent.push(request)
  return service.fetch(request)
}

/** The token of an owner whom the service has come to know on the hosted page. */
const signUp = async (details: object) => {
  const headers = { 'Content-Type': 'application/json' }
  const answer = await service.request('/clinic/owners', { method: 'POST', headers, body: JSON.stringify(details) })
  return ((await answer.json()) as { token: string }).token
}

/** What the hosted page tells once its owner is known. */
const tellToken = async (payload: { token: string; isSignUp?: boolean }) => {
  // The message carries the address that the webview was given, as one from the page itself would.
  const { source, onMessage } = (await find('webview')).props as {
    source: { uri: string }
    onMessage: (event: object) => void
  }
  const data = JSON.stringify({ type: 'token', payload })
  await happen(() => onMessage({ nativeEvent: { url: source.uri, data } }))
}

/** A new start knows of the last one only what the phone has kept. */
const startAgain = async () => {
  await close()
  // The store outlives the unmounted application, so the service's cached answers must be dropped
  // by hand. `native.secrets` stays, being what the phone keeps.
  store.dispatch(quilmarApi.util.resetApiState())
  await open(<Root />)
}

afterAll(close)

test('a new owner gets from the first start to the tabs', async () => {
  await open(<Root />)
  await press('ukCountryItems')
  await find('JoinUsButton')
  expect(askedOfPhone('clock').at(-1)).toContain('light-content') // over the dark picture
  await press('JoinUsButton')
  // The owner has no name yet, so the form for it comes up and is filled in below.
  await tellToken({ token: await signUp({ firstName: '', lastName: '' }), isSignUp: true })
  expect(askedOfPhone('clock').at(-1)).toContain('dark-content')
  await press('EnableBiometricsScreenAllowButton')
  await type('FirstNameInput', 'Ada')
  await type('LastNameInput', 'Berg')
  await press('ContinueButton')
  await press('PrePermissionsAllowButton')
  await press('SkipButton')
  await find('HomeScreen')
  expect(askedOfPhone('permission')).toHaveLength(1)
})

test("the service's answers stay on no disk, and no cookies of the hosted page go to it", () => {
  const asked = sent.filter(({ url }) => url.includes('/api/'))
  // Without this an empty list would pass, as the loop would check nothing.
  expect(asked).not.toEqual([])
  for (const { headers, credentials } of asked)
    expect([headers.get('Cache-Control'), credentials]).toEqual(['no-store', 'omit'])
})

test('in place of an expired token counts the face; who does not show it signs in and is asked anew', async () => {
  await userToken.set('expired')
  await startAgain()
  await find('HomeScreen')
  // A changed token shows that the home screen was reached with a new one, got by the signature,
  // and not with the old.
  expect(await userToken.get()).not.toBe('expired')

  await userToken.set('expired')
  // From here on signatures fail as if the owner had cancelled, so the start ends at the sign-in.
  native.isConfirmed = false
  await startAgain()
  await press('OpenAuthenticationButton')
  await tellToken({ token: await signUp({ firstName: 'Kim' }) })
  await press('EnableBiometricsScreenSkipButton')
  await press('PrePermissionsSkipButton') // what the last owner answered doesn't count
})

test('who signs out leaves nothing to the next start', async () => {
  // Emptied so that the folders and notifications counted below belong to this sign-out alone.
  native.asked.length = 0
  await press('TabNavigationItem_Account')
  await press('LogoutButton')
  await find('WelcomeScreen')
  expect(await userToken.get()).toBe(false)
  expect(askedOfPhone('deleteFolder').flat()).toEqual(['image_cache', 'ImagePicker', 'ImageManipulator', 'handed-over'])
  expect(askedOfPhone('clearNotifications')).toHaveLength(1)
  // The welcome screen alone could be a mere change of view; a new start shows that nothing kept
  // on the phone brings the owner back.
  await startAgain()
  await find('WelcomeScreen')
  expect(findAll(({ props }) => props.testID === 'HomeScreen')).toEqual([])
})
