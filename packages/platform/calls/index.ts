import notifee, {
  AndroidCategory,
  AndroidDefaults,
  AndroidImportance,
  AndroidVisibility,
  EventType,
  type Event,
} from 'react-native-notify-kit'
import { noCallScreen } from './no-call-screen'
import type { CallNotificationEvent, CallNotifications } from './types'

export { RingtoneManager } from './ringtone'
export type * from './types'

export const callScreen = noCallScreen

const channel = {
  id: 'incoming-call-new',
  name: 'Incoming Calls',
  bypassDnd: true,
  importance: AndroidImportance.HIGH,
  vibration: true,
  visibility: AndroidVisibility.PUBLIC,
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
    const channelId = await notifee.createChannel(channel)
    return notifee.displayNotification({
      title,
      body,
      data,
      android: {
        channelId,
        category: AndroidCategory.CALL,
        smallIcon: 'ic_stat_default',
        visibility: AndroidVisibility.PUBLIC,
        lightUpScreen: true,
        color,
        colorized: true,
        defaults: [AndroidDefaults.ALL],
        importance: AndroidImportance.HIGH,
        pressAction: opening(accept.id),
        actions: [
          { title: decline.title, pressAction: { id: decline.id } },
          { title: accept.title, pressAction: opening(accept.id) },
        ],
      },
    })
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
