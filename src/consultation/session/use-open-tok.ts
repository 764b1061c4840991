/*
 * Turns the events of a video session into React state and offers the switches for microphone,
 * camera and torch. Session, publisher and subscriber each have their own handler map, and an
 * error in any of them goes through failIn to the same connectionLost flag. The caller's session
 * handlers are joined to the own ones by createEventHandler, so both run for an event they share.
 * The switches only change publisherProperties, which the caller passes on to the publisher.
 */
import { useEffect, useState } from 'react'
import { useStore } from 'react-redux'
import { Sentry } from '~/packages/monitoring'
import { forceSpeakerOn } from '~/packages/platform/call-audio'
import type {
  PublisherEventHandlers,
  PublisherProperties,
  SessionEventHandlers,
  SubscriberEventHandlers,
  VideoError,
} from '~/packages/platform/video'
import type { WithCall } from '../call-slice'
import { receiveSignal } from '../chat/receive-signal'
import { createEventHandler } from './create-event-handler'
import { useFlashlight } from './use-flashlight'

const SPEAKER_DELAY_MS = 1000

const defaultProperties: PublisherProperties = {
  publishAudio: true,
  publishVideo: true,
  frameRate: 30,
  resolution: '1280x720',
  cameraPosition: 'front',
}

interface Options {
  publisherProperties?: Partial<PublisherProperties>
  /** Run after the own handlers of the same events. */
  sessionEventHandlers?: SessionEventHandlers
}

/** What happens in the video session of one room, and what the owner switches there. */
export const useOpenTok = ({ publisherProperties: given, sessionEventHandlers: extra }: Options = {}) => {
  const store = useStore<WithCall>()
  const { torchOn, toggleFlashlight } = useFlashlight()
  // The given properties override the defaults on the first render only; later changes to them
  // have no effect.
  const [publisherProperties, setPublisherProperties] = useState({ ...defaultProperties, ...given })
  const [reconnecting, setReconnecting] = useState(false)
  const [connectionLost, setConnectionLost] = useState(false)
  const [isStreamPublished, setIsStreamPublished] = useState(false)
  const [streamHasStarted, setStreamHasStarted] = useState(false)

  // Starts counting when the own stream has been created. If the room closes within that second,
  // the cleanup cancels the timer and the speaker is left alone.
  useEffect(() => {
    if (!isStreamPublished) return
    const timer = setTimeout(forceSpeakerOn, SPEAKER_DELAY_MS)
    return () => clearTimeout(timer)
  }, [isStreamPublished])

  // Builds an error handler that carries the name of its map into the report. The reported state
  // is that of the render which made the handler, so connectionLost there tells whether an earlier
  // error was already known.
  const failIn =
    (errorHandler: string) =>
    ({ message }: VideoError) => {
      Sentry.captureMessage('Connection lost during video call', {
        extra: {
          error: message,
          errorHandler,
          publisherProperties,
          streamToRemoteCreated: isStreamPublished,
          streamHasStarted,
          torchOn,
          reconnecting,
          connectionLost,
        },
      })
      // Nothing here sets this back to false: a lost connection is final for this room.
      setConnectionLost(true)
    }

  const sessionEventHandlers: SessionEventHandlers = {
    sessionReconnecting: () => setReconnecting(true),
    sessionReconnected: () => setReconnecting(false),
    connectionDestroyed: () => setReconnecting(false),
    signal: signal => receiveSignal(signal, store),
    error: failIn('sessionEventHandlers'),
  }
  const publisherEventHandlers: PublisherEventHandlers = {
    streamCreated: () => setIsStreamPublished(true),
    streamDestroyed: () => Sentry.addBreadcrumb({ category: 'OpenTok', message: 'Stream destroyed', level: 'info' }),
    error: failIn('publisherEventHandlers'),
  }
  const subscriberEventHandlers: SubscriberEventHandlers = {
    connected: () => setStreamHasStarted(true),
    error: failIn('subscriberEventHandlers'),
  }

  // Works from the latest state, not from the rendered one. Two quick presses on the microphone
  // therefore go from true to false and back to true.
  const change = (next: (now: PublisherProperties) => Partial<PublisherProperties>) =>
    setPublisherProperties(now => ({ ...now, ...next(now) }))

  return {
    publisherProperties,
    sessionEventHandlers: createEventHandler(sessionEventHandlers, extra),
    publisherEventHandlers,
    subscriberEventHandlers,
    toggleAudio: () => change(({ publishAudio }) => ({ publishAudio: !publishAudio })),
    toggleVideo: () => change(({ publishVideo }) => ({ publishVideo: !publishVideo })),
    cycleCamera: () =>
      change(({ cameraPosition }) => ({ cameraPosition: cameraPosition === 'front' ? 'back' : 'front' })),
    toggleTorch: () => void toggleFlashlight(),
    torchOn,
    streamHasStarted,
    reconnecting,
    connectionLost,
  }
}
