/*
 * Takes randomness from expo-crypto, and fills in the global `crypto` only where there is none.
 */
import { getRandomValues, randomUUID } from 'expo-crypto'
import type { InstallRandomValues, RandomUuid } from './types'

export const randomUuid: RandomUuid = randomUUID

export const installRandomValues: InstallRandomValues = () => {
  globalThis.crypto ??= { getRandomValues } as unknown as Crypto
}
