import { TurboModuleRegistry, type EventSubscription, type TurboModule } from 'react-native'
import type { VideoError } from './types'

interface NativeSessions extends TurboModule {
  onSessionError: (listener: (error: VideoError & { code: string | number }) => void) => EventSubscription
}

/** What Android answers to a signal that it doesn't send. The call goes on. */
const SIGNAL_CODES = ['SessionInvalidSignalType', 'SessionSignalDataTooLong', 'SessionSignalTypeTooLong']

/**
 * The library drops them, since the phones don't say which session they belong to. There is never more than one.
 */
export const onSessionError = (listener: (error: VideoError) => void) => {
  const sessions = TurboModuleRegistry.get<NativeSessions>('OpentokReactNative')
  const subscription = sessions?.onSessionError(error => {
    if (!SIGNAL_CODES.includes(String(error.code))) listener({ message: error.message })
  })
  return () => subscription?.remove()
}
