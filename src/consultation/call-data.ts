/** One message between the owner and the vet, as it travels and as it is kept. */
export interface ChatMessage {
  message: string
  /** When it was sent, in ISO 8601. It also tells one message from another. */
  timestamp: string
  displayName: string
  userId: number
}

/** What a call says for analytics: `insurance_partner`, `pet_type`, `service_type`. */
export type CallAnalytics = Record<string, string>

/** A call that the iPhone's call screen shows. Its secrets live in memory, as long as the call. */
export interface IncomingCallKitCall {
  type: 'IncomingCallKit'
  uuid: string
  userUUID: string
  sessionId: string
  videoToken: string
  appointmentId: number
  /** The bearer token of this call. */
  secret: string
  apiKey: string
  analytics: CallAnalytics
}

/** The call that the application handles. */
export type CallData =
  | IncomingCallKitCall
  | { type: 'IncomingAndroidCall'; uuid: string }
  /** The owner joined a running consultation. */
  | { type: 'DeviceStartedCall'; uuid: string }

/** How a call reached the video room. */
export type VideoRoomCall =
  | { type: 'already-started'; call: IncomingCallKitCall }
  /** Answered on its notification, which also a closed application shows. */
  | {
      type: 'from-dead-android'
      jwt: string
      /** `appointment_ID` and what the call says for analytics. */
      trackingData: CallAnalytics
      uuid: string
      vetDisplayName: string
    }
  | { type: 'started-from-device' }

/** The phones' systems write the letters of an id as they like. */
export const isSameCall = (one: string | undefined, other: string | undefined) =>
  one !== undefined && one.toLowerCase() === other?.toLowerCase()
