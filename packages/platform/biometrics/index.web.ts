import { showAlert } from '../system-alert'
import { derSignature } from './der-signature'
import { keyStore } from './key-store'
import type { Biometrics, PromptOutcome } from './types'

const base64 = (bytes: ArrayLike<number>) => btoa(String.fromCharCode(...Array.from(bytes)))

/** Stands for the device's sensor. */
const prompt = (message: string) =>
  new Promise<PromptOutcome>(resolve =>
    showAlert(message, 'Confirm that it is you.', [
      { text: 'Cancel', style: 'cancel', onPress: () => resolve({ success: false, isCancelled: true }) },
      { text: 'Confirm', onPress: () => resolve({ success: true }) },
    ]),
  )

export const biometrics: Biometrics = {
  // Browsers keep keys only for pages that came over a safe connection, or from this machine.
  isSensorAvailable: () => Promise.resolve({ available: isSecureContext, biometryType: 'Biometrics' }),
  doKeysExist: async () => (await keyStore.read()) !== undefined,
  createKeys: async () => {
    const pair = await crypto.subtle.generateKey({ name: 'ECDSA', namedCurve: 'P-256' }, false, ['sign', 'verify'])
    await keyStore.write(pair.privateKey)
    return base64(new Uint8Array(await crypto.subtle.exportKey('spki', pair.publicKey)))
  },
  deleteKeys: async () => {
    await keyStore.clear()
    return true
  },
  prompt,
  sign: async (message, payload) => {
    const key = await keyStore.read()
    if (!key) return { success: false, error: 'There is no key' }
    const answer = await prompt(message)
    if (!answer.success) return answer
    const bare = await crypto.subtle.sign({ name: 'ECDSA', hash: 'SHA-256' }, key, new TextEncoder().encode(payload))
    return { success: true, signature: base64(derSignature(new Uint8Array(bare))) }
  },
}
