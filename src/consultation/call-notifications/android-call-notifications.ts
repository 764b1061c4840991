/*
 * Draws nothing; once mounted it replaces the two call handlers in the shared setup with ones that
 * know the store. A call that was really shown is then recorded there as incoming.
 */
import { useEffect } from 'react'
import { useStore } from 'react-redux'
import { incomingCall, selectActiveCallAnswered, type WithCall } from '../call-slice'
import { handleNotification, showCallNotification } from './call-notification'
import { setup } from './call-handlers'

/** Tells the store of calls, and leaves an owner alone who is talking to a vet. */
export const AndroidCallNotifications = () => {
  const store = useStore<WithCall>()

  useEffect(() => {
    // Read from the store when a message or event arrives, so the handlers never act on an
    // outdated answer.
    const isInCall = () => selectActiveCallAnswered(store.getState()) === true
    setup.handleCallNotificationAndroid = async message => {
      if (isInCall()) return
      const shown = await showCallNotification(message)
      if (shown.result === 'notification-shown')
        store.dispatch(incomingCall({ type: 'IncomingAndroidCall', uuid: shown.uuid }))
    }
    setup.notificationHandler = event => (isInCall() ? undefined : handleNotification(event))
  }, [store])

  return null
}
