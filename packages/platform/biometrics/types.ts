export interface SensorAvailability {
  available: boolean
  biometryType?: 'FaceID' | 'TouchID' | 'Biometrics'
  error?: string
}

export interface PromptOutcome {
  success: boolean
  /** The owner closed the prompt. Any other failure leaves `error`. */
  isCancelled?: boolean
  error?: string
}

export interface SignatureOutcome extends PromptOutcome {
  signature?: string
}

/**
 * One key pair, whose private half never leaves the device: P-256, the public key as Base64 of its SPKI form, the
 * signature (ECDSA over SHA-256) as Base64 of its DER form.
 */
export interface Biometrics {
  isSensorAvailable(): Promise<SensorAvailability>
  doKeysExist(): Promise<boolean>
  /** Replaces an earlier pair and gives the new public key. */
  createKeys(): Promise<string>
  /** Tells whether no pair is left. */
  deleteKeys(): Promise<boolean>
  prompt(message: string): Promise<PromptOutcome>
  /** Asks for the owner's face or finger, then signs. */
  sign(message: string, payload: string): Promise<SignatureOutcome>
}
