import { Platform } from 'react-native'
import { Sentry } from '~/packages/monitoring'
import { isCallNotification, onBackgroundMessage } from '~/packages/notifications'
import { callNotifications, type CallNotificationEvent } from '~/packages/platform/calls'
import { push, type PushMessage } from '~/packages/platform/push'
import { handleNotification, showCallNotification } from './call-notification'
import { notificationIds } from './notification-ids'
import { addCallNotificationEventListener, CallNotificationManager, untilSilence } from './ringing-call'

/** Replaced once there is a store. Until then a call rings in a phone whose application is closed. */
export const setup = {
  handleCallNotificationAndroid: (message: PushMessage): unknown => showCallNotification(message),
  notificationHandler: (event: CallNotificationEvent): unknown => handleNotification(event),
}

const takeAway = async (appointmentId: number) => {
  const id = notificationIds.find(appointmentId)
  if (!id) return
  notificationIds.remove(appointmentId)
  await callNotifications.cancel(id)
}

const handleMessage = async (message: PushMessage) => {
  const unsent = await CallNotificationManager.getUnsentEvents()
  if (!unsent.DISCONNECT) await setup.handleCallNotificationAndroid(message)
}

const report = (error: unknown) => Sentry.captureException(error, { extra: { place: 'handleCallNotification' } })

/** Called once, while the application loads: a call may be what started it. An iPhone has its own call screen. */
export const initializeCallNotificationHandlersAndroid = () => {
  if (Platform.OS === 'ios') return
  callNotifications.onEvent(event => setup.notificationHandler(event))
  addCallNotificationEventListener('DISCONNECT', ({ appointmentId }) => void takeAway(appointmentId).catch(report))
  onBackgroundMessage(async message => {
    await handleMessage(message)
    if (isCallNotification(message.data)) await untilSilence()
  })
  push.onMessage(message => void handleMessage(message).catch(report))
}
