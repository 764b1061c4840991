import { RingtoneManager } from '~/packages/platform/calls'
import { createPusherWebsocket } from '~/packages/platform/realtime'
import { getApiBaseUrl } from '~/packages/service-access'
import { isHangup, RemoteCallkitPushWebsocket } from '../hang-up-channel'
import { appointmentIdOf, type CallPushData } from './call-push'

export const CallNotificationEvents = { DISCONNECT: 'DISCONNECT' } as const

/** A call was over before the owner answered it. */
interface Disconnect {
  appointmentId: number
}
type Listener = (event: Disconnect) => void

const listeners = new Set<Listener>()
let unsent: Partial<Record<keyof typeof CallNotificationEvents, Disconnect[]>> = {}

export const addCallNotificationEventListener = (_name: keyof typeof CallNotificationEvents, listener: Listener) => {
  listeners.add(listener)
  return () => void listeners.delete(listener)
}

export const CallNotificationManager = {
  /** What nobody listened to, each event once. */
  getUnsentEvents: () => {
    const events = unsent
    unsent = {}
    return Promise.resolve(events)
  },
}

const raise = (event: Disconnect) => {
  if (listeners.size === 0) unsent = { DISCONNECT: [...(unsent.DISCONNECT ?? []), event] }
  listeners.forEach(listener => listener(event))
}

const nothing = () => {}
let forget = nothing
let silence = Promise.resolve()

/** Ends with the ringing. A closed phone hears the vet hang up only as long as somebody waits for this. */
export const untilSilence = () => silence

/** The call was answered or declined. */
export const stopRinging = () => {
  forget()
  RingtoneManager.stopDefaultRingtone()
}

/** Waits for the vet's hang-up. Returns whether this call still rings. */
export const followCall = (data: CallPushData) => {
  forget()
  const appointmentId = appointmentIdOf(data)
  let rings = true
  const channel = new RemoteCallkitPushWebsocket(
    createPusherWebsocket({ apiKey: data.pusherAppKey, baseUrl: getApiBaseUrl(), jwt: data.jwt }),
  )
  let fallSilent = nothing
  silence = new Promise(resolve => (fallSilent = resolve))
  forget = () => {
    forget = nothing
    rings = false
    channel.disconnect()
    fallSilent()
  }
  channel.subscribe(appointmentId, event => {
    if (!rings || !isHangup(event)) return
    stopRinging()
    raise({ appointmentId })
  })
  return () => rings
}
