import { Config, type QueueStatus } from '~/packages/constants'
import { createPusherWebsocket } from '~/packages/platform/realtime'

/** One for the whole application: it is there as long as somebody listens. */
let connection: { token: string; listeners: number; socket: ReturnType<typeof createPusherWebsocket> } | undefined

const connect = (token: string) => ({
  token,
  listeners: 0,
  socket: createPusherWebsocket({
    apiKey: Config.PUSHER_API_KEY,
    baseUrl: Config.BASE_URL,
    jwt: token,
    cluster: 'eu',
  }),
})

/** Some events carry only a part, which is no news of the place in the queue. */
const isWhole = (status?: Partial<QueueStatus> | null): status is QueueStatus =>
  !!status?.estimatedWaitingTimeRange && typeof status.placementInQueue === 'number'

/** Tells each change of a pet's place in the queue, until the returned function is called. */
export const listenToQueue = (token: string, animalId: number, onChange: (status: QueueStatus) => void) => {
  if (connection && connection.token !== token) {
    connection.socket.disconnect()
    connection = undefined
  }
  const shared = (connection ??= connect(token))
  let isListening = true
  shared.listeners++
  shared.socket.subscribe<{ queueStatus?: Partial<QueueStatus> | null }>(
    `private-app.animal.${animalId}`,
    'queue.status',
    ({ queueStatus }) => {
      if (isListening && isWhole(queueStatus)) onChange(queueStatus)
    },
  )

  return () => {
    isListening = false
    if (--shared.listeners > 0) return
    shared.socket.disconnect()
    if (connection === shared) connection = undefined
  }
}
