import { Sentry } from '~/packages/monitoring'
import type { PushMessage } from '~/packages/platform/push'

export type PushListener = (message: PushMessage) => unknown

/** What one listener does wrong never keeps the others from their work. */
const callAll = async (listeners: PushListener[], message: PushMessage) => {
  const call = async (listener: PushListener) => {
    try {
      await listener(message)
    } catch (error) {
      Sentry.captureException(error, { extra: { place: 'PushMessageDirector' } })
    }
  }
  await Promise.all(listeners.map(call))
}

/** Hands what arrives in the background to all who listen. Ends when their work has ended: so long the phone waits. */
export class PushMessageDirector {
  private readonly messageHandlers: PushListener[] = []
  private readonly eventHandlers: PushListener[] = []

  addMessageListener = (listener: PushListener) => void this.messageHandlers.push(listener)
  addEventListener = (listener: PushListener) => void this.eventHandlers.push(listener)
  removeMessageListener = (listener: PushListener) => this.removeListener(this.messageHandlers, listener)
  removeEventListener = (listener: PushListener) => this.removeListener(this.eventHandlers, listener)

  directMessage = (message: PushMessage) => callAll(this.messageHandlers, message)
  /** The press on a notification. */
  directEvent = (notification: PushMessage) => callAll(this.eventHandlers, notification)

  private removeListener(listeners: PushListener[], listener: PushListener) {
    const index = listeners.indexOf(listener)
    if (index >= 0) listeners.splice(index, 1)
  }
}
