/*
 * Runs the hook against a faked service and checks what it leaves behind: its return values, form
 * errors, open routes, the stored reference and the requests. `open` starts in the middle, with a
 * verification already named in the store, and its `answers` replace the service's replies by
 * method and path. The last test goes the whole way instead, from sending the number through a
 * restart to the accepted code.
 */
import { cleanup } from '@testing-library/react'
import { navigate, navigationRef } from '~/packages/navigation'
import { fakeService, type Answers } from '~/packages/service-access/fixtures'
import { storage } from '~/packages/storage'
import { openRoutes, openWith } from '../sign-in-fixture'
import { setVerificationRef } from './phone-verification-slice'
import { useUpdatePhoneNumber } from './use-update-phone-number'

const digits = [...'123456']

/** The screen on which the code of the verification "first" is typed. */
const open = async (answers: Answers) => {
  fakeService(answers)
  const screen = openWith(useUpdatePhoneNumber, { others: ['AddressCaptureScreen', 'Alert'] })
  // Has to be in the store before a code is submitted or resent, as both concern the verification
  // named here.
  await screen.run(() => Promise.resolve(screen.store.dispatch(setVerificationRef('first'))))
  return screen
}

beforeEach(() => jest.spyOn(console, 'warn').mockImplementation())
afterEach(() => jest.restoreAllMocks())

test.each([
  ['accepted', {}, true, undefined],
  [
    'refused because it was accepted before, though the answer got lost',
    { 'PUT /api/v2/user/phone-number': 409, 'GET /api/v2/verification/check/first': { isVerified: true } },
    true,
    undefined,
  ],
  ['refused', { 'PUT /api/v2/user/phone-number': 422 }, true, 'Incorrect PIN'],
  ['not judged by a failing service', { 'PUT /api/v2/user/phone-number': 503 }, false, undefined],
])('a code that is %s', async (_name, answers, wasChecked, message) => {
  const { run } = await open(answers)
  await run(async ({ form, onSubmitPin }) => {
    // True means that the service gave a verdict, so a refusal counts as well. With the 503 nobody
    // has judged the code: the result is false and no error is set, which lets `OtpInput` offer
    // another try with the same digits.
    expect(await onSubmitPin(digits, 'AddressCaptureScreen')).toBe(wasChecked)
    expect(form.getFieldState('failedOtp').error?.message).toBe(message)
  })
})

test('a code that is accepted late leads nobody away from what they have begun since', async () => {
  let accept = (_answer: object) => {}
  // Keeps the answer open until `accept` is called, so that the test can navigate while the code
  // is still being checked.
  const { run } = await open({ 'PUT /api/v2/user/phone-number': new Promise(resolve => (accept = resolve)) })
  await run(async ({ onSubmitPin }) => {
    const submitted = onSubmitPin(digits, 'AddressCaptureScreen')
    navigate('WelcomeScreen')
    accept({})
    await submitted
  })
  // The alert still appears, but `AddressCaptureScreen` is not opened over the screen that the
  // owner went to meanwhile.
  expect(openRoutes()).toEqual(['Opened', 'WelcomeScreen', 'Alert'])
})

// The service's `message` is shown only if it is a text; an object or an empty body gives way to
// the general reason.
test.each([
  ['its own words', { message: 'Not in this country' }, 'Not in this country'],
  ['something else than words', { message: { phoneNumber: ['invalid'] } }, 'Phone number is not supported'],
  ['nothing', null, 'Phone number is not supported'],
])('a number that the service refuses with %s gets a reason', async (_name, answer, message) => {
  const { run } = await open({ 'POST /api/v2/verification/start': Response.json(answer, { status: 422 }) })
  await run(async ({ form, onSubmitForVerification }) => {
    await onSubmitForVerification('Account')({ countryCode: '+44', phoneNumber: '7911123456', failedOtp: '' })
    expect(form.getFieldState('phoneNumber').error?.message).toBe(message)
  })
})

test.each([
  ['the old one when none comes', {}, 'first'],
  ['a new one', { verificationRef: 'second', refUpdated: true }, 'second'],
])('after a resend the code belongs to %s', async (_name, answer, reference) => {
  const { run, store } = await open({ 'POST /api/v2/verification/resend': answer })
  await run(({ onResendPin }) => onResendPin())
  // An answer without a reference must not wipe the old one, because the code of the first message
  // would then have nothing to be checked against.
  expect(store.getState().phoneVerification.verificationRef).toBe(reference)
})

test('a code can be typed although the application ended while the owner read the message', async () => {
  const requests = fakeService({ 'POST /api/v2/verification/start': { verificationRef: 'first' } })
  const others = ['PinVerificationScreen', 'AddressCaptureScreen', 'Alert']
  const typed = { countryCode: '+44', phoneNumber: '7911123456', failedOtp: '' }
  await openWith(useUpdatePhoneNumber, { others }).run(({ onSubmitForVerification }) =>
    onSubmitForVerification('AddressCaptureScreen')(typed),
  )
  // Unmounts the first screen, as the end of the application would, while `storage` keeps the
  // running check for the second one.
  cleanup()

  const { run } = openWith(useUpdatePhoneNumber, { others })
  // Opening the hook again fills in the form but moves nowhere; the way to the code begins with
  // `resumeCheck`.
  expect(openRoutes()).toEqual(['Opened'])
  await run(({ form, resumeCheck }) => {
    expect(form.getValues()).toMatchObject({ countryCode: '+44', phoneNumber: '7911123456' })
    return Promise.resolve(resumeCheck('AddressCaptureScreen'))
  })
  expect(navigationRef.getCurrentRoute()?.params).toMatchObject({ phoneNumber: '+44 7911 123456' })
  await run(({ onSubmitPin }) => onSubmitPin(digits, 'AddressCaptureScreen'))
  // The reference from the answer to the first request has survived the restart; this test never
  // dispatches it itself.
  expect(await requests.at(-1)?.json()).toEqual({ otp: '123456', verificationRef: 'first' })
  // An accepted code ends the running check, so a later visit to the number screen does not lead
  // back to the code.
  expect(storage.getString('RUNNING_PHONE_CHECK')).toBeUndefined()
})
