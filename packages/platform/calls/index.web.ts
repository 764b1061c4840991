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

/** The call is drawn no longer, and whoever let it ring hears why. */
const end = (type: CallNotificationEvent['type'], pressAction?: { id: string }) => {
  const event = { type, detail: { notification: drawn, pressAction } }
  draw(undefined)
  eventListeners.forEach(listener => void listener(event))
}

/** The owner's other tabs, in which the same call rings. */
const otherTabs = typeof BroadcastChannel === 'undefined' ? undefined : new BroadcastChannel('calls')
otherTabs?.addEventListener('message', ({ data: uuid }) => {
  if (drawn && drawn.data.uuid === uuid) end('handled-elsewhere')
})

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
    otherTabs?.postMessage(drawn?.data.uuid)
    end('pressed', { id })
  },
}
