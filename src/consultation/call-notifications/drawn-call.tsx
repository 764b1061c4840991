import { useSyncExternalStore } from 'react'
import { Modal } from 'react-native'
import { callNotifications } from '~/packages/platform/calls'
import { IncomingCall } from './incoming-call'

/** The vet's call where no system shows it: over the whole page. */
export const DrawnCall = () => {
  const call = useSyncExternalStore(callNotifications.onDrawn, callNotifications.getDrawn)
  if (!call) return null

  const { title, body, data, accept, decline } = call
  return (
    <Modal animationType="fade" aria-label={body}>
      <IncomingCall
        vetName={title}
        description={body}
        avatarUrl={data.vetAvatar}
        acceptLabel={accept.title}
        declineLabel={decline.title}
        onAccept={() => callNotifications.press(accept.id)}
        onDecline={() => callNotifications.press(decline.id)}
      />
    </Modal>
  )
}
