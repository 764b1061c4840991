import { useEffect } from 'react'
import { useSelector, useStore } from 'react-redux'
import { selectActiveCallAnswered } from '../call-slice'
import { closeHangUpChannel, listenToCallScreen } from './listen-to-call-screen'

/** Follows the iPhone's call screen while the application is open. */
export const useCallKit = () => {
  const store = useStore() as Parameters<typeof listenToCallScreen>[0]
  const isAnswered = useSelector(selectActiveCallAnswered)

  useEffect(() => listenToCallScreen(store), [store])

  // From now on the vet hangs up in the video room.
  useEffect(() => {
    if (isAnswered) closeHangUpChannel()
  }, [isAnswered])
}
