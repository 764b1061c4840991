import { useEffect, useState } from 'react'
import { Platform } from 'react-native'
import { useSelector } from 'react-redux'
import { callKitAudioSessionActivated } from '../call-slice'

const SETTLE_MS = 500

/**
 * On an iPhone the call screen hands over microphone and loudspeaker. A session that begins earlier stays silent. Once
 * they are there, the session stays.
 */
export const useCanSetupOpenTokSession = ({ startedFromDevice = false }) => {
  const isActivated = useSelector(callKitAudioSessionActivated)
  const [isAudioReady, setIsAudioReady] = useState(Platform.OS !== 'ios' || startedFromDevice || isActivated)
  const [hasSettled, setHasSettled] = useState(false)
  if (isActivated && !isAudioReady) setIsAudioReady(true)

  useEffect(() => {
    const timer = setTimeout(() => setHasSettled(true), SETTLE_MS)
    return () => clearTimeout(timer)
  }, [])

  return isAudioReady && hasSettled
}
