// One script for the steps that follow each other: the next one is there at once.
export { AddressCaptureScreen } from '../address/address-capture-screen'
export { AddPhoneNumberScreen, UpdatePhoneNumberScreen } from '../phone-verification/phone-number-screens'
export { PinVerificationScreen } from '../phone-verification/pin-verification-screen'
export { AccountCompletionScreen } from './account-completion-screen'
