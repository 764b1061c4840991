import { localService } from '../local-service'
import type { OpenSession, SessionEventHandlers, SessionSettings, Signal } from './types'

/** `room` comes first, and again whenever the vet's picture changes. */
type Told =
  { event: 'room'; picture: string | null } | ({ event: 'signal' } & Signal) | { event: 'error'; message: string }

const RETRY_MS = 1000
/** Then the session is lost. */
const PATIENCE_MS = 30_000

/** The video session of the local service. */
export const joinRoom = (
  { sessionId, videoToken }: Pick<SessionSettings, 'sessionId' | 'videoToken'>,
  handlers: () => SessionEventHandlers,
  showPicture: (address: string | null) => void,
): OpenSession & { leave: () => void } => {
  let socket: WebSocket
  let state: 'connecting' | 'connected' | 'reconnecting' | 'over' = 'connecting'
  let picture: string | null = null
  let retry: ReturnType<typeof setTimeout>
  let patience: ReturnType<typeof setTimeout> | undefined

  const leave = () => {
    state = 'over'
    clearTimeout(retry)
    clearTimeout(patience)
    socket.close(1000)
  }

  const fail = (message: string) => {
    leave()
    handlers().error?.({ message })
  }

  const waitForConnection = () => {
    patience ??= setTimeout(() => fail('The session can’t be reached'), PATIENCE_MS)
  }

  const enter = () => {
    clearTimeout(patience)
    patience = undefined
    const wasLost = state === 'reconnecting'
    state = 'connected'
    if (wasLost) handlers().sessionReconnected?.()
    else handlers().sessionConnected?.()
  }

  const hear = (told: Told) => {
    if (told.event === 'error') return fail(told.message)
    if (told.event === 'signal') return handlers().signal?.({ type: told.type, data: told.data })
    if (state !== 'connected') enter()
    const hasLeft = picture !== null && told.picture === null
    picture = told.picture
    showPicture(picture)
    if (hasLeft) handlers().streamDestroyed?.()
  }

  const connect = () => {
    waitForConnection()
    socket = new WebSocket(`${localService.replace('http', 'ws')}/video/${sessionId}?token=${videoToken}`)
    socket.onmessage = ({ data }) => {
      if (state !== 'over') hear(JSON.parse(String(data)) as Told)
    }
    socket.onclose = () => {
      if (state === 'over') return
      if (state === 'connected') {
        state = 'reconnecting'
        handlers().sessionReconnecting?.()
      }
      waitForConnection()
      retry = setTimeout(connect, RETRY_MS)
    }
  }
  connect()

  return {
    signal: signal => {
      if (state !== 'connected') return Promise.reject(new Error('The session is not connected'))
      socket.send(JSON.stringify(signal))
      return Promise.resolve()
    },
    leave,
  }
}
