import { Settings } from 'react-native'
import CallKeep, { CONSTANTS, type InitialEvents } from 'react-native-callkeep'
import VoipPush from 'react-native-voip-push-notification'
import type { CallNotifications, CallScreen, CallScreenListeners, EndReason } from './types'

export { RingtoneManager } from './ringtone'
export type * from './types'

const { ANSWERED_ELSEWHERE, DECLINED_ELSEWHERE, FAILED, REMOTE_ENDED, UNANSWERED } = CONSTANTS.END_CALL_REASONS

const reasons: Record<EndReason, number> = {
  'remote-ended': REMOTE_ENDED,
  'answered-elsewhere': ANSWERED_ELSEWHERE,
  missed: UNANSWERED,
  failed: FAILED,
  'declined-elsewhere': DECLINED_ELSEWHERE,
}

type Act = (listeners: CallScreenListeners) => void

const shown = ({
  error,
  callUUID,
  payload,
}: {
  error?: string
  callUUID: string
  payload: unknown
}): Act | undefined => (error ? undefined : ({ onShown }) => onShown(callUUID, payload))
const answered =
  ({ callUUID }: { callUUID: string }): Act =>
  ({ onAnswered }) =>
    onAnswered(callUUID)
const ended =
  ({ callUUID }: { callUUID: string }): Act =>
  ({ onEnded }) =>
    onEnded(callUUID)
const activated: Act = ({ onAudioSessionActivated }) => onAudioSessionActivated()

/** The calls come first, whatever happened to them second. */
const readInitialEvents = (events: InitialEvents) => {
  const calls: (Act | undefined)[] = []
  const rest: Act[] = []
  for (const event of events) {
    if (event.name === 'RNCallKeepDidDisplayIncomingCall') calls.push(shown(event.data))
    if (event.name === 'RNCallKeepPerformAnswerCallAction') calls.push(answered(event.data))
    if (event.name === 'RNCallKeepPerformEndCallAction') rest.push(ended(event.data))
    if (event.name === 'RNCallKeepDidActivateAudioSession') rest.push(activated)
  }
  return [...calls, ...rest]
}

const listen = (listeners: CallScreenListeners) => {
  const tell = (act?: Act) => act?.(listeners)
  // What happens from now on waits until it has been told what happened before.
  const later = (act?: Act) => void beginning.then(() => tell(act))
  CallKeep.addEventListener('didDisplayIncomingCall', call => later(shown(call)))
  CallKeep.addEventListener('answerCall', call => later(answered(call)))
  CallKeep.addEventListener('endCall', call => later(ended(call)))
  CallKeep.addEventListener('didActivateAudioSession', () => later(activated))
  const beginning = CallKeep.getInitialEvents().then(events => {
    CallKeep.clearInitialEvents()
    readInitialEvents(events).forEach(tell)
  })
}

/** The native side registers the device for calls while this is set. */
const setRingsForCalls = (ringsForCalls: boolean) => Settings.set({ ringsForCalls })

const tokenListeners = new Set<(token: string) => void>()
let lastToken: string | undefined

const takeToken = (token: string) => {
  lastToken = token
  tokenListeners.forEach(listener => listener(token))
}

const hearTokens = () => {
  VoipPush.addEventListener('register', takeToken)
  VoipPush.addEventListener('didLoadWithEvents', events =>
    events.forEach(event => event.name === 'RNVoipPushRemoteNotificationsRegisteredEvent' && takeToken(event.data)),
  )
}

export const callScreen: CallScreen = {
  listen,
  onToken: listener => {
    if (tokenListeners.size === 0) hearTokens()
    tokenListeners.add(listener)
    if (lastToken) listener(lastToken)
    setRingsForCalls(true)
    return () => void tokenListeners.delete(listener)
  },
  deleteToken: () => {
    lastToken = undefined
    return Promise.resolve(setRingsForCalls(false))
  },
  answer: callUUID => CallKeep.answerIncomingCall(callUUID),
  decline: callUUID => CallKeep.rejectCall(callUUID),
  reportEnded: (callUUID, reason) => CallKeep.reportEndCallWithUUID(callUUID, reasons[reason]),
  endAll: () => CallKeep.endAllCalls(),
  start: (callUUID, name) => CallKeep.startCall(callUUID, name, name, 'generic', true),
  markActive: callUUID => CallKeep.reportConnectedOutgoingCallWithUUID(callUUID),
}

/** Calls ring on the call screen. */
export const callNotifications: CallNotifications = {
  show: () => Promise.resolve(''),
  cancel: () => Promise.resolve(),
  cancelAll: () => Promise.resolve(),
  onEvent: () => {},
  getDrawn: () => undefined,
  onDrawn: () => () => {},
  press: () => {},
}
