import { push, type PushMessage } from '~/packages/platform/push'
import { handleNotificationAction } from './push-analytics'
import { onBackgroundEvent, onForegroundEvent } from './push-listeners'

type Follow = (message: PushMessage) => void

let follow: Follow | undefined
/** Pressed before there were screens to open. */
let waiting: PushMessage | undefined

const deliver = (message: PushMessage) => {
  if (follow) follow(message)
  else waiting = message
}

const handlePress = (message: PushMessage) => {
  handleNotificationAction(message)
  deliver(message)
}

/** The message whose press opened the application. It is handed out once. */
export const getInitialPushMessage = async () => {
  const opening = await push.getInitialMessage().catch(() => undefined)
  if (opening) handleNotificationAction(opening)
  const message = opening ?? waiting
  waiting = undefined
  return message
}

const deliverInitialMessage = async () => {
  const message = await getInitialPushMessage()
  if (message) deliver(message)
}

/** Called once, while the application loads. A press counts whoever showed the notification, and whenever it comes. */
export const setupPushNotificationsHandlers = () => {
  onBackgroundEvent(handlePress)
  onForegroundEvent(handlePress)
  push.onMessageOpened(handlePress)
  void deliverInitialMessage()
}

/** Whoever can open screens takes the presses. Returns the function that ends it. */
export const followPresses = (given: Follow) => {
  follow = given
  // Asked for again: a message may have loaded the application in the background, long before the press.
  void deliverInitialMessage()
  return () => void (follow = undefined)
}
