import { useState } from 'react'
import { Platform } from 'react-native'
import { useSelector } from 'react-redux'
import { useHasPassed } from '~/packages/ui-kit'
import { callKitAudioSessionActivated } from '../call-slice'

const SETTLE_MS = 500

/**
 * On an iPhone the call screen hands over microphone and loudspeaker. A session that begins earlier stays silent. Once
 * they are there, the session stays.
 */
export const useCanSetupOpenTokSession = ({ startedFromDevice = false }) => {
  const isActivated = useSelector(callKitAudioSessionActivated)
  const [isAudioReady, setIsAudioReady] = useState(Platform.OS !== 'ios' || startedFromDevice || isActivated)
  const hasSettled = useHasPassed(SETTLE_MS)
  if (isActivated && !isAudioReady) setIsAudioReady(true)

  return isAudioReady && hasSettled
}
