import notifee, {
  AndroidCategory,
  AndroidDefaults,
  AndroidGroupAlertBehavior,
  AndroidImportance,
  AndroidVisibility,
  EventType,
  type Event,
  type Notification,
} from 'react-native-notify-kit'
import { noCallScreen } from './no-call-screen'
import type { CallNotificationEvent, CallNotifications, Ringtone } from './types'

export type * from './types'

export const callScreen = noCallScreen

/** Android lets a closed application work for a minute, and no longer. */
const RINGING_MS = 50_000

let ringing: string | undefined

/** Since version 15 Android refuses a closed application its sounds. So it is the notification that rings. */
export const RingtoneManager: Ringtone = {
  playDefaultRingtone: () => {},
  stopDefaultRingtone: () => {
    if (ringing) void notifee.cancelNotification(ringing)
    ringing = undefined
  },
}

/** Nobody has come to the phone yet. They may still answer, but only a new notification is silent. */
const quieten = async (call: Notification & { id: string }) => {
  const displayed = await notifee.getDisplayedNotifications()
  if (!displayed.some(({ id }) => id === call.id)) return
  await notifee.cancelNotification(call.id)
  const silently = { loopSound: false, groupId: 'silent', groupAlertBehavior: AndroidGroupAlertBehavior.SUMMARY }
  await notifee.displayNotification({ ...call, android: { ...call.android, ...silently } })
}

const types: Partial<Record<EventType, CallNotificationEvent['type']>> = {
  [EventType.DELIVERED]: 'delivered',
  [EventType.DISMISSED]: 'dismissed',
  [EventType.PRESS]: 'pressed',
  [EventType.ACTION_PRESS]: 'pressed',
}

const tell = async (listener: (event: CallNotificationEvent) => unknown, { type: kind, detail }: Event) => {
  const type = types[kind]
  if (!type) return
  const { id } = detail.notification ?? {}
  if (type === 'pressed' && id) await notifee.cancelNotification(id) // a button leaves it there
  await listener({ type, detail: detail as CallNotificationEvent['detail'] }) // the data comes back as it was given
}

/** Opens the application. */
const opening = (id: string) => ({ id, launchActivity: 'default', mainComponent: 'Larkspur' })

export const callNotifications: CallNotifications = {
  show: async ({ title, body, data, accept, decline, color }) => {
    const call: Notification = {
      title,
      body,
      data,
      android: {
        channelId: 'incoming-call-new', // made by plugins/with-incoming-calls.js
        category: AndroidCategory.CALL,
        smallIcon: 'ic_stat_default',
        visibility: AndroidVisibility.PUBLIC,
        lightUpScreen: true,
        color,
        colorized: true,
        defaults: [AndroidDefaults.ALL],
        importance: AndroidImportance.HIGH,
        loopSound: true,
        pressAction: opening(accept.id),
        actions: [
          { title: decline.title, pressAction: { id: decline.id } },
          { title: accept.title, pressAction: opening(accept.id) },
        ],
      },
    }
    const id = await notifee.displayNotification(call)
    ringing = id
    setTimeout(() => void quieten({ ...call, id }), RINGING_MS)
    return id
  },
  cancel: id => notifee.cancelNotification(id),
  cancelAll: () => notifee.cancelAllNotifications(),
  onEvent: listener => {
    notifee.onBackgroundEvent(event => tell(listener, event))
    notifee.onForegroundEvent(event => void tell(listener, event))
  },
  // The system draws them.
  getDrawn: () => undefined,
  onDrawn: () => () => {},
  press: () => {},
}
