import {
  authenticateWithOptions,
  createKeys,
  deleteKeys,
  getKeyAttributes,
  isSensorAvailable,
  signWithOptions,
} from '@sbaiahmed1/react-native-biometrics'
import { Platform } from 'react-native'
import type { Biometrics, PromptOutcome } from './types'

// The device's passcode may stand in for the face or finger on iOS, not on Android.
const allowDeviceCredentials = Platform.OS === 'ios'

// Of a prompt that the owner closes an iPhone tells only that nothing was signed. On Android that means a key that has
// died with a change of the owner's fingers: either way the set-up is over.
const cancelCodes = ['USER_CANCEL', 'USER_CANCELED', 'SIGNATURE_CREATION_FAILED']

const failure = ({ code, message }: { code?: string; message?: string }): PromptOutcome => ({
  success: false,
  isCancelled: cancelCodes.includes(code ?? ''),
  error: message,
})

export const biometrics: Biometrics = {
  isSensorAvailable: async () => {
    const { available, biometryType, error } = await isSensorAvailable()
    const isKnown = biometryType === 'FaceID' || biometryType === 'TouchID'
    return { available, biometryType: isKnown ? biometryType : 'Biometrics', error }
  },
  doKeysExist: async () => (await getKeyAttributes()).exists,
  createKeys: async () => (await createKeys(undefined, 'ec256', undefined, allowDeviceCredentials)).publicKey,
  deleteKeys: async () => (await deleteKeys()).success,
  prompt: async message => {
    try {
      const { success } = await authenticateWithOptions({ title: message, allowDeviceCredentials })
      return { success }
    } catch (error) {
      return failure(error as { code?: string; message?: string })
    }
  },
  sign: async (message, payload) => {
    const { success, signature, error, errorCode } = await signWithOptions({ promptTitle: message, data: payload })
    return success ? { success, signature } : failure({ code: errorCode, message: error })
  },
}
