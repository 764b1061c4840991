import { biometrics } from '~/packages/platform/biometrics'
import { isSetUp, wasOffered } from './biometric-flags'

/** Tells whether the device has forgotten its key. The set-up is then offered again after the next sign-in. */
export const removeBiometrics = async () => {
  if (!(await biometrics.deleteKeys())) return false
  wasOffered.set(false)
  isSetUp.remove()
  return true
}
