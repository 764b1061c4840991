import { callScreen } from '~/packages/platform/calls'
import { deviceKeyValueStore } from '~/packages/platform/key-value-store'
import { onNetworkReturn } from '~/packages/platform/network'
import { push } from '~/packages/platform/push'

/** Noted on the device, as it outlives the sign-out that it belongs to. */
const KEY = 'formerOwnersTokens'

/** All that leads the service's messages and calls to this device. */
const deleteTokens = () => Promise.all([push.deleteToken(), callScreen.deleteToken()])

let deletion: Promise<void> | undefined

/** Whether messages may still come that are meant for an owner who has signed out. */
export const areFormerTokensLeft = () => deviceKeyValueStore.getBoolean(KEY) === true

/** Ends when no token of a former owner is left. It takes a network, and rejects without one. */
export const deleteFormerTokens = async () => {
  if (!areFormerTokensLeft()) return
  deletion ??= deleteTokens()
    .then(() => deviceKeyValueStore.remove(KEY))
    .finally(() => (deletion = undefined))
  await deletion
}

/** At a sign-out: no message reaches the owner here any more. */
export const forgetDeviceTokens = async () => {
  deviceKeyValueStore.set(KEY, true) // first: the application may end before the network is back
  await deleteFormerTokens()
}

/** Called once, while the application loads: makes up for what a lost network has prevented. */
export const retryDeletionOfTokens = () => {
  const retry = () => void deleteFormerTokens().catch(() => {})
  retry()
  onNetworkReturn(retry)
}
