import { DialogType, navigationRef } from '~/packages/navigation'
import { onNetworkReturn } from '~/packages/platform/network'

const QUIET_MS = 10_000

let isQuiet = false
let isAskedForAgain = false

/**
 * Without a network every request fails: the dialog opens at once, then at most once in ten seconds. What the owner tries
 * to change or to send is always answered.
 */
export const openNetworkErrorDialog = (isInCall: () => boolean, isOwnersWish: boolean) => {
  if (isQuiet && !isOwnersWish) {
    isAskedForAgain = true
    return
  }
  navigationRef.navigate(DialogType.NetworkErrorDialog)
  isAskedForAgain = false
  if (isQuiet) return
  isQuiet = true
  setTimeout(() => {
    isQuiet = false
    if (isAskedForAgain && !isInCall()) openNetworkErrorDialog(isInCall, false)
  }, QUIET_MS)
}

/** An answer has come meanwhile, or the device has a network again, so nobody is offline any more. */
export const forgetLostNetwork = () => {
  isAskedForAgain = false
}

onNetworkReturn(forgetLostNetwork)
