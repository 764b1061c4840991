import { randomUuid } from '../random'
import { noCallScreen } from './no-call-screen'
import type { CallNotification, CallNotificationEvent, CallNotifications } from './types'

export { RingtoneManager } from './ringtone'
export type * from './types'

export const callScreen = noCallScreen

let drawn: (CallNotification & { notificationId: string }) | undefined
let system: Notification | undefined
const drawnListeners = new Set<() => void>()
const eventListeners: ((event: CallNotificationEvent) => unknown)[] = []

const draw = (next: typeof drawn) => {
  drawn = next
  system?.close()
  system = undefined
  drawnListeners.forEach(listener => listener())
}

/** Who looks at another page sees the browser's own notification, and comes back by pressing it. */
const callBack = ({ title = '', body }: CallNotification) => {
  if (!document.hidden || typeof Notification === 'undefined' || Notification.permission !== 'granted') return
  system = new Notification(title, { body, requireInteraction: true })
  system.onclick = () => window.focus()
}

export const callNotifications: CallNotifications = {
  show: notification => {
    const notificationId = randomUuid()
    draw({ ...notification, notificationId })
    callBack(notification)
    return Promise.resolve(notificationId)
  },
  cancel: id => Promise.resolve(drawn?.notificationId === id ? draw(undefined) : undefined),
  cancelAll: () => Promise.resolve(draw(undefined)),
  onEvent: listener => void eventListeners.push(listener),
  getDrawn: () => drawn,
  onDrawn: listener => {
    drawnListeners.add(listener)
    return () => void drawnListeners.delete(listener)
  },
  press: id => {
    const event = { type: 'pressed', detail: { notification: drawn, pressAction: { id } } } as const
    draw(undefined)
    eventListeners.forEach(listener => void listener(event))
  },
}
