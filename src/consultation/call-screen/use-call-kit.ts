import { useEffect } from 'react'
import { useSelector } from 'react-redux'
import { selectActiveCallAnswered } from '../call-slice'
import { closeHangUpChannel } from './listen-to-call-screen'

/** An answered call no longer waits for the vet to give up: from now on the video room knows. */
export const useCallKit = () => {
  const isAnswered = useSelector(selectActiveCallAnswered)
  useEffect(() => {
    if (isAnswered) closeHangUpChannel()
  }, [isAnswered])
}
