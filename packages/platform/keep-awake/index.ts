import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake'

/** The screen stays on until the returned function is called. A device that refuses goes dark as always. */
export const keepAwake = (reason: string) => {
  const isAwake = activateKeepAwakeAsync(reason)
  isAwake.catch(() => {})
  return () => void isAwake.then(() => deactivateKeepAwake(reason)).catch(() => {})
}
