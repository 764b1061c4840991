import type { ComponentType, PropsWithChildren, RefObject } from 'react'

/** What lets an owner into the video session of one consultation. */
export interface SessionSettings {
  apiKey: string
  sessionId: string
  videoToken: string
}

export interface Signal {
  type: string
  data: string
}

export interface OpenSession {
  /** Reaches everybody in the session. Fails when it can't go out. */
  signal(signal: Signal): Promise<void>
}

export interface VideoError {
  message: string
}

export interface SessionEventHandlers {
  sessionConnected?: () => void
  /** The library tries to reach the session again by itself. */
  sessionReconnecting?: () => void
  sessionReconnected?: () => void
  /** Somebody else has left. */
  connectionDestroyed?: () => void
  /** The vet's picture and sound have left the session. */
  streamDestroyed?: () => void
  signal?: (signal: Signal) => void
  /** The session is over, or never began. */
  error?: (error: VideoError) => void
}

export interface PublisherEventHandlers {
  streamCreated?: () => void
  streamDestroyed?: () => void
  error?: (error: VideoError) => void
}

export interface SubscriberEventHandlers {
  /** The vet can be seen. */
  connected?: () => void
  error?: (error: VideoError) => void
}

export interface PublisherProperties {
  publishAudio: boolean
  publishVideo: boolean
  frameRate: 1 | 7 | 15 | 30
  resolution: '352x288' | '640x480' | '1280x720' | '1920x1080'
  cameraPosition: 'front' | 'back'
}

interface SessionProps {
  settings: SessionSettings
  /** Holds the session while it is open. */
  sessionRef: RefObject<OpenSession | null>
  eventHandlers: SessionEventHandlers
}

/** Open as long as it is drawn. The two pictures stand inside it and fill their parents. */
export type VideoSession = ComponentType<PropsWithChildren<SessionProps>>

/** The owner's camera and microphone are on as long as it is drawn, unless its properties say otherwise. */
export type OwnVideo = ComponentType<{ properties: PublisherProperties; eventHandlers: PublisherEventHandlers }>

export type VetVideo = ComponentType<{ eventHandlers: SubscriberEventHandlers }>

export interface Torch {
  /** Fails when the device can't light it beside the camera. */
  switchState(isOn: boolean, camera: 'back'): Promise<void>
}
