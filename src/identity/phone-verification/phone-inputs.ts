import { fetchedLater } from '~/packages/ui-kit/atoms'

/** For the screens of other features; their code comes when they are first drawn. */
export const OtpInput = fetchedLater(async () => (await import('./otp-input')).OtpInput, null)
export const PhoneNumberInput = fetchedLater(async () => (await import('./phone-number-input')).PhoneNumberInput, null)
