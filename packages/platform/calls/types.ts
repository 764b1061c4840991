type End = () => void

/** Why a call is over that the owner didn't end. */
export type EndReason = 'remote-ended' | 'answered-elsewhere' | 'missed' | 'failed' | 'declined-elsewhere'

export interface CallScreenListeners {
  /** The screen rings. `payload` is what the push brought. */
  onShown: (callUUID: string, payload: unknown) => void
  onAnswered: (callUUID: string) => void
  /** Declined or ended, by the owner or by the application. */
  onEnded: (callUUID: string) => void
  /** Microphone and loudspeaker belong to the call from now on. */
  onAudioSessionActivated: () => void
}

/** The iPhone's own call screen. Elsewhere there is none: nothing happens. */
export interface CallScreen {
  /** Called once. What happened before, such as the call that started the application, is told first. */
  listen(listeners: CallScreenListeners): void
  /** The device's address for calls, again whenever it changes. */
  onToken(listener: (token: string) => void): End
  /** The service's calls don't reach this device any more until somebody listens for a token again. */
  deleteToken(): Promise<void>
  answer(callUUID: string): void
  decline(callUUID: string): void
  reportEnded(callUUID: string, reason: EndReason): void
  endAll(): void
  /** The owner calls. */
  start(callUUID: string, name: string): void
  /** A call that the owner started is under way. */
  markActive(callUUID: string): void
}

export interface CallNotification {
  title?: string
  body?: string
  /** Handed back with each event. */
  data: Record<string, string>
  /** The id that a press reports, and its button's title. A press on the notification itself counts as `accept`. */
  accept: { id: string; title: string }
  decline: { id: string; title: string }
  color: string
}

export interface CallNotificationEvent {
  /** `handled-elsewhere`: answered or declined in another tab of the browser. */
  type: 'delivered' | 'dismissed' | 'pressed' | 'handled-elsewhere'
  detail: { notification?: { data?: Record<string, string> }; pressAction?: { id: string } }
}

/** How a call rings where there is no call screen: on Android, and in the browser. */
export interface CallNotifications {
  /** Gives its id. */
  show: (notification: CallNotification) => Promise<string>
  cancel(id: string): Promise<void>
  /** Takes away all that the application shows, calls or not. */
  cancelAll(): Promise<void>
  /** Called while the application loads. The phone lets it work until the listener's promise has ended. */
  onEvent(listener: (event: CallNotificationEvent) => unknown): void
  /** What the application has to draw itself, in the browser. */
  getDrawn: () => CallNotification | undefined
  onDrawn: (listener: () => void) => End
  press(buttonId: string): void
}

export interface Ringtone {
  /** The device's own, until it is stopped, or for a minute. */
  playDefaultRingtone(): void
  stopDefaultRingtone(): void
}
