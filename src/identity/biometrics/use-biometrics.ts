/*
 * Offers the set-up, use and removal of biometric sign-in as one object of asynchronous functions.
 * What is known about the set-up lies in two places, the flags in storage and the key on the
 * device, and isBiometricsEnabled asks for both and for a working sensor.
 */
import { Sentry } from '~/packages/monitoring'
import { biometrics } from '~/packages/platform/biometrics'
import { useRegisterBiometricKeyMutation } from '../api/ids-api'
import { isSetUp, wasOffered } from './biometric-flags'
import { removeBiometrics } from './remove-biometrics'
import { useBiometricLogin } from './use-biometric-login'
import { useIsBiometricsSupported } from './use-is-biometrics-supported'

const isSensorAvailable = () => biometrics.isSensorAvailable()

const isBiometricsEnabled = async () =>
  isSetUp.get() && (await biometrics.doKeysExist()) && (await isSensorAvailable()).available

const useSetupBiometrics = () => {
  const [registerKey] = useRegisterBiometricKeyMutation()

  // The key must exist before its public half can be registered. The error is thrown on after the
  // clean-up, so that the set-up ends with false.
  const createKey = async () => {
    const publicKey = await biometrics.createKeys()
    try {
      await registerKey({ publicKey }).unwrap()
    } catch (error) {
      // A key that the service doesn't know would ask for the owner's finger in vain.
      await biometrics.deleteKeys()
      throw error
    }
  }

  return async () => {
    const { available } = await isSensorAvailable()
    if (!available) return false
    const keysExist = await biometrics.doKeysExist()
    // With the old key gone first, a set-up that is then cancelled leaves no key behind.
    if (keysExist) await biometrics.deleteKeys()
    // Both flags are set before the prompt, so a refusal also counts as an answer to the offer.
    // The isSetUp flag can therefore be true while no key exists.
    wasOffered.set(true)
    isSetUp.set(true)
    try {
      const { success } = await biometrics.prompt('Enable biometrics')
      if (success) await createKey()
      return success
    } catch (error) {
      Sentry.captureMessage('Biometric setup error', { level: 'error', extra: { available, keysExist, error } })
      return false
    }
  }
}

const no = () => Promise.resolve(false as const)

/**
 * Has the same members as the supported object, so callers need no check of their own.
 */
const unsupported = {
  setupBiometrics: no,
  removeBiometrics: no,
  biometricLogin: no,
  isBiometricsEnabled: no,
  isSensorAvailable: (): ReturnType<typeof isSensorAvailable> => Promise.resolve({ available: false }),
  isEnableBiometricScreenShown: no,
  setEnableBiometricScreenShown: () => Promise.resolve(),
}

/** Signing in with the owner's face or finger: set up once, used when the token has expired. */
export const useBiometrics = () => {
  const isSupported = useIsBiometricsSupported()
  const setupBiometrics = useSetupBiometrics()
  const biometricLogin = useBiometricLogin()
  // Stands after the hooks, which React needs in the same order on each render.
  if (!isSupported) return unsupported

  return {
    setupBiometrics,
    removeBiometrics,
    biometricLogin,
    isBiometricsEnabled,
    isSensorAvailable,
    isEnableBiometricScreenShown: () => Promise.resolve(wasOffered.get()),
    setEnableBiometricScreenShown: (value: boolean) => Promise.resolve(wasOffered.set(value)),
  }
}
