import { createContext, useContext, useEffect, useRef, useState } from 'react'
import { joinRoom } from './join-room'
import type * as Contract from './types'

export type * from './types'

/** The address of what the vet shows. */
const VetPicture = createContext<string | null>(null)

const filling = { position: 'absolute', inset: 0, width: '100%', height: '100%', objectFit: 'cover' } as const

/** The handlers of the last drawing, for what happens later. */
const useLatest = <Value,>(value: Value) => {
  const latest = useRef(value)
  useEffect(() => {
    latest.current = value
  })
  return latest
}

export const VideoSession: Contract.VideoSession = ({ settings, sessionRef, eventHandlers, children }) => {
  const { sessionId, videoToken } = settings
  const handlers = useLatest(eventHandlers)
  const [picture, setPicture] = useState<string | null>(null)

  useEffect(() => {
    const room = joinRoom({ sessionId, videoToken }, () => handlers.current, setPicture)
    sessionRef.current = room
    return () => {
      sessionRef.current = null
      room.leave()
    }
  }, [sessionId, videoToken, sessionRef, handlers])

  return <VetPicture value={picture}>{children}</VetPicture>
}

/** What is switched off gives the camera or the microphone back to the device. */
const useDevice = (wanted: MediaStreamConstraints | undefined, onFailure: (error: unknown) => void) => {
  const [stream, setStream] = useState<MediaStream>()
  const fail = useLatest(onFailure)
  const key = JSON.stringify(wanted)

  useEffect(() => {
    if (!key) return
    let isWanted = true
    let opened: MediaStream | undefined
    const stop = () => opened?.getTracks().forEach(track => track.stop())
    navigator.mediaDevices.getUserMedia(JSON.parse(key) as MediaStreamConstraints).then(
      given => {
        opened = given
        if (isWanted) setStream(given)
        else stop() // the owner was faster than the camera
      },
      (error: unknown) => isWanted && fail.current(error),
    )
    return () => {
      isWanted = false
      stop()
      setStream(undefined)
    }
  }, [key, fail])

  return stream
}

export const OwnVideo: Contract.OwnVideo = ({ properties, eventHandlers }) => {
  const { publishAudio, publishVideo, cameraPosition } = properties
  const handlers = useLatest(eventHandlers)
  const screen = useRef<HTMLVideoElement>(null)
  const fail = (error: unknown) => handlers.current.error?.({ message: String(error) })

  const facingMode = cameraPosition === 'front' ? 'user' : 'environment'
  const video = useDevice(publishVideo ? { video: { facingMode } } : undefined, fail)
  const audio = useDevice(publishAudio ? { audio: true } : undefined, fail)
  const isPublished = !!(video ?? audio)

  useEffect(() => {
    if (screen.current) screen.current.srcObject = video ?? null
  }, [video])

  useEffect(() => {
    if (isPublished) handlers.current.streamCreated?.()
  }, [isPublished, handlers])

  const mirrored = cameraPosition === 'front' ? { transform: 'scaleX(-1)' } : undefined
  return <video ref={screen} autoPlay muted playsInline style={{ ...filling, ...mirrored }} />
}

/** Nobody sits behind the local service: a picture stands for the vet's camera. */
export const VetVideo: Contract.VetVideo = ({ eventHandlers }) => {
  const picture = useContext(VetPicture)
  if (!picture) return null
  return (
    <img
      src={picture}
      alt=""
      data-testid="VetVideo"
      style={filling}
      onLoad={() => eventHandlers.connected?.()}
      onError={() => eventHandlers.error?.({ message: 'The picture can’t be loaded' })}
    />
  )
}

/** A browser can't switch it. */
export const FlashlightManager: Contract.Torch = {
  switchState: () => Promise.reject(new Error('There is no torch')),
}
