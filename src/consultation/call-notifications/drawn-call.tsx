/*
 * Subscribes to the call that the platform package wants drawn, and covers the page with it until
 * there is none. A press passes on the id that came with the button, and the video room's code
 * starts loading while the phone rings, to be ready for an answer.
 */
import { useEffect, useSyncExternalStore } from 'react'
import { callNotifications } from '~/packages/platform/calls'
import { ModalWindow } from '~/packages/ui-kit'
import { loadVideoRoom } from '../consultation-routes'
import { IncomingCall } from './incoming-call'

/** The vet's call where no system shows it: over the whole page. */
export const DrawnCall = () => {
  const call = useSyncExternalStore(callNotifications.onDrawn, callNotifications.getDrawn)
  // A boolean, so that the effect doesn't run again when one call object replaces another.
  const rings = !!call
  useEffect(() => {
    if (rings) loadVideoRoom().catch(() => {}) // the room itself tries again
  }, [rings])
  if (!call) return null

  const { title, body, data, accept, decline } = call
  return (
    <ModalWindow animationType="fade" aria-label={body}>
      <IncomingCall
        vetName={title}
        description={body}
        avatarUrl={data.vetAvatar}
        acceptLabel={accept.title}
        declineLabel={decline.title}
        onAccept={() => callNotifications.press(accept.id)}
        onDecline={() => callNotifications.press(decline.id)}
      />
    </ModalWindow>
  )
}
