import { AppState } from 'react-native'
import { Sentry } from '~/packages/monitoring'
import { push, type PushMessage } from '~/packages/platform/push'
import { colors } from '~/packages/theme'
import { areFormerTokensLeft, retryDeletionOfTokens } from './former-tokens'
import { isBrazeNotification, isCallNotification } from './push-data'
import { PushMessageDirector, type PushListener } from './push-message-director'

const director = new PushMessageDirector()

export const onBackgroundMessage = (listener: PushListener) => director.addMessageListener(listener)

/** Presses on the application's own notifications while it is in the background. */
export const onBackgroundEvent = (listener: PushListener) => director.addEventListener(listener)
export const unsubBackgroundEvent = (listener: PushListener) => director.removeEventListener(listener)

/** The same while it is open. */
export const onForegroundEvent = (listener: PushListener) =>
  void push.onNotificationPress(notification => AppState.currentState === 'active' && listener(notification))

const channel = { id: 'foreground-channel', name: 'Foreground channel' }

/** The phone itself shows messages only while the application is in the background. */
const showMessage = async (message: PushMessage) => {
  const { data, notification } = message
  if (isCallNotification(data) || isBrazeNotification(message) || areFormerTokensLeft()) return
  try {
    await push.showNotification({ ...notification, data, channel, color: colors.accent })
  } catch (error) {
    Sentry.captureException(error, { extra: { place: 'showMessage' } })
  }
}

/** Called once, while the application loads: a message in the background may be what started it. */
export const setupBackgroundPushMessageListener = () => {
  retryDeletionOfTokens()
  push.setBackgroundMessageHandler(director.directMessage)
  push.onNotificationPress(
    notification => AppState.currentState !== 'active' && void director.directEvent(notification),
  )
  push.onMessage(message => void showMessage(message))
}
