import { OTPublisher, OTSession, OTSubscriber, type OTSessionInstance } from 'opentok-react-native'
import { useEffect, useMemo, useRef, useState } from 'react'
import { Platform } from 'react-native'
import { startCallAudio } from '../call-audio'
import { onSessionError } from './session-errors'
import { offerTorch } from './torch'
import type * as Contract from './types'

export { FlashlightManager } from './torch'
export type * from './types'

const filling = { position: 'absolute', top: 0, bottom: 0, left: 0, right: 0 } as const

/** More is refused by the video service. */
const MOST_SIGNAL_BYTES = 8192

const androidOptions = { androidOnTop: 'publisher', androidZOrder: 'mediaOverlay', useTextureViews: true } as const
const options = Platform.OS === 'android' ? androidOptions : undefined

const byteLength = (text: string) => encodeURIComponent(text).replace(/%../g, '.').length

const messageOf = (error: unknown) => ({ message: String((error as { message?: string } | null)?.message ?? error) })

export const VideoSession: Contract.VideoSession = ({ settings, sessionRef, eventHandlers, children }) => {
  const { apiKey, sessionId, videoToken } = settings
  const session = useRef<OTSessionInstance>(null)
  // The library keeps the handlers of its first drawing for ever, so also for the next session of the same name.
  const handlers = useRef<Contract.SessionEventHandlers>(undefined)
  const isConnected = useRef(false)

  useEffect(() => {
    handlers.current = eventHandlers
  })

  useEffect(() => {
    sessionRef.current = {
      // The library never says what became of a signal, so what can't go out is refused here.
      signal: signal => {
        if (!isConnected.current) return Promise.reject(new Error('The session is not connected'))
        if (byteLength(signal.data) > MOST_SIGNAL_BYTES) return Promise.reject(new Error('The signal is too long'))
        session.current?.signal(signal)
        return Promise.resolve()
      },
    }
    const stopErrors = onSessionError(error => handlers.current?.error?.(error))
    return () => {
      stopErrors()
      sessionRef.current = null
      handlers.current = undefined
    }
  }, [sessionRef])

  useEffect(() => startCallAudio(), [])

  const first = useMemo(() => {
    const connect = (isNow: boolean) => void (isConnected.current = isNow)
    return {
      sessionConnected: () => {
        connect(true)
        handlers.current?.sessionConnected?.()
      },
      sessionDisconnected: () => connect(false),
      sessionReconnecting: () => {
        connect(false)
        handlers.current?.sessionReconnecting?.()
      },
      sessionReconnected: () => {
        connect(true)
        handlers.current?.sessionReconnected?.()
      },
      connectionDestroyed: () => handlers.current?.connectionDestroyed?.(),
      streamDestroyed: () => handlers.current?.streamDestroyed?.(),
      signal: ({ type = '', data = '' }: Partial<Contract.Signal>) => handlers.current?.signal?.({ type, data }),
    }
  }, [])

  return (
    <OTSession
      key={sessionId}
      ref={session}
      apiKey={apiKey}
      sessionId={sessionId}
      token={videoToken}
      options={options}
      eventHandlers={first}
      style={filling}
    >
      {children}
    </OTSession>
  )
}

export const OwnVideo: Contract.OwnVideo = ({ properties, eventHandlers: { error, ...eventHandlers } }) => {
  const [cameraTorch, setCameraTorch] = useState(false)
  useEffect(() => offerTorch(setCameraTorch), [])

  return (
    <OTPublisher
      properties={{ ...properties, cameraTorch }}
      eventHandlers={{ ...eventHandlers, error: (reason: unknown) => error?.(messageOf(reason)) }}
      style={filling}
    />
  )
}

export const VetVideo: Contract.VetVideo = ({ eventHandlers: { connected, error } }) => (
  <OTSubscriber
    eventHandlers={{ connected, error: (reason: unknown) => error?.(messageOf(reason)) }}
    containerStyle={filling}
    style={filling}
  />
)
