import InCallManager from 'react-native-incall-manager'
import type { Ringtone } from './types'

const SECONDS = 60
/** A second of rest, a second of trembling. */
const VIBRATION = Array<number>(SECONDS).fill(1000)

export const RingtoneManager: Ringtone = {
  playDefaultRingtone: () => InCallManager.startRingtone('_DEFAULT_', VIBRATION, 'default', SECONDS),
  stopDefaultRingtone: () => InCallManager.stopRingtone(),
}
