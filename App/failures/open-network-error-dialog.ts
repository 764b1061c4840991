import { DialogType, navigationRef } from '~/packages/navigation'

const QUIET_MS = 10_000

let isQuiet = false
let isAskedForAgain = false

/** Without a network every request fails: the dialog opens at once, then at most once in ten seconds. */
export const openNetworkErrorDialog = (isInCall: () => boolean) => {
  if (isQuiet) {
    isAskedForAgain = true
    return
  }
  isQuiet = true
  isAskedForAgain = false
  navigationRef.navigate(DialogType.NetworkErrorDialog)
  setTimeout(() => {
    isQuiet = false
    if (isAskedForAgain && !isInCall()) openNetworkErrorDialog(isInCall)
  }, QUIET_MS)
}

/** An answer has come meanwhile, so nobody is offline any more. */
export const forgetLostNetwork = () => {
  isAskedForAgain = false
}
