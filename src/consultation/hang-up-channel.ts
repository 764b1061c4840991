/*
 * Listens on one private channel per appointment and hands the video call events heard there to
 * the subscriber's callback. The callback isn't limited to hang-ups, so isHangup has to pick those
 * out.
 */
import type { WebsocketService } from '~/packages/platform/realtime'
import { VideoCallEvents } from './call-notifications/call-events'

interface VideoCallEvent {
  event: string
}

const channelOf = (appointmentId: number) => `private-appointment.${appointmentId}`

/** Where a ringing phone hears that the vet has hung up. */
export class RemoteCallkitPushWebsocket {
  /**
   * Remembered so that disconnect can leave each channel before it closes the client.
   */
  private readonly appointmentIds: number[] = []

  constructor(private readonly client: WebsocketService) {}

  subscribe = (appointmentId: number, callback: (event: VideoCallEvent) => void) => {
    this.appointmentIds.push(appointmentId)
    this.client.subscribe(channelOf(appointmentId), 'new.video-call-event', callback)
  }

  disconnect = () => {
    this.appointmentIds.forEach(id => this.client.unsubscribeChannel(channelOf(id)))
    this.client.disconnect()
  }
}

export const isHangup = ({ event }: VideoCallEvent) => event === VideoCallEvents.Hangup
