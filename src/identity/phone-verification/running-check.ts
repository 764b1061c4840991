import { storage } from '~/packages/storage'
import type { PhoneForm } from './phone-form'

/** So long a code may take to be read and typed. Afterwards only the number is worth keeping. */
const CODE_MS = 15 * 60_000

interface RunningCheck extends Pick<PhoneForm, 'countryCode' | 'phoneNumber'> {
  verificationRef: string
  /** The number as it is shown. */
  shownNumber: string
  startedAt: number
}

const KEY = 'RUNNING_PHONE_CHECK'

const read = () => {
  const text = storage.getString(KEY)
  return text ? (JSON.parse(text) as RunningCheck) : undefined
}
const keep = (check: RunningCheck) => storage.set(KEY, JSON.stringify(check))

/** The number whose code is on its way. Phones end the application while the owner reads the message. */
export const runningCheck = {
  read,
  keep,
  /** After another message. */
  renew: (verificationRef: string, startedAt: number) => {
    const check = read()
    if (check) keep({ ...check, verificationRef, startedAt })
  },
  forget: () => storage.delete(KEY),
}

export const isCodeAwaited = ({ startedAt }: RunningCheck, now: number) => now - startedAt < CODE_MS
