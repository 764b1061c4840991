/*
 * Plays the service's side of the realtime connection, so that a test can send queue news itself
 * and see which connections are open. A test opens the service, mounts the hook for one or more
 * pets, moves a pet's place and then looks at what the hook returns. The order matters: the
 * connection has to be replaced before the hook mounts, and the hook connects only after it has
 * read a token, which is set before each test.
 */
import { act, renderHook } from '@testing-library/react'
import type { QueueStatus } from '~/packages/constants'
import * as realtime from '~/packages/platform/realtime'
import { userToken } from '~/packages/service-access'
import { useQueueStatus } from './use-queue-status'

/**
 * A complete status whose place is 0. That is still a place, so a check for a truthy number would
 * wrongly drop it.
 */
const status: QueueStatus = {
  unit: 'minutes',
  estimatedWaitingTime: 10,
  estimatedWaitingTimeRange: { min: 5, max: 15 },
  placementInQueue: 0,
}

/** The service's side: each connection with the token that it was made with. */
const openService = () => {
  const connections: { token: string; isOpen: boolean }[] = []
  // Nothing is ever taken out of this list, since unsubscribing does nothing here. News for a pet
  // that the hook has left is still told.
  const listeners: { channel: string; tell: (event: object) => void }[] = []
  jest.spyOn(realtime, 'createPusherWebsocket').mockImplementation(({ jwt }) => {
    const connection = { token: jwt, isOpen: true }
    connections.push(connection)
    return {
      subscribe: (channel, _event, callback) => void listeners.push({ channel, tell: callback as never }),
      unsubscribeChannel: () => {},
      disconnect: () => void (connection.isOpen = false),
    }
  })
  return {
    connections,
    move: (animalId: number, queueStatus?: object | null) =>
      act(() =>
        listeners
          .filter(({ channel }) => channel === `private-app.animal.${animalId}`)
          .forEach(({ tell }) => tell({ queueStatus })),
      ),
  }
}

const showQueue = async (animalId: number, isWaiting = true) => {
  const shown = renderHook(props => useQueueStatus(props.animalId, props.isWaiting), {
    initialProps: { animalId, isWaiting },
  })
  await act(async () => {}) // the token is read first
  return shown
}

beforeEach(() => userToken.set('secret'))
afterEach(() => jest.restoreAllMocks())

test('news of a place is shown, half of it is not', async () => {
  const { move } = openService()
  const { result } = await showQueue(7)
  // Three kinds of incomplete news: no place, no range, and no status at all.
  move(7, { ...status, placementInQueue: undefined })
  move(7, { ...status, estimatedWaitingTimeRange: null })
  move(7)
  expect(result.current).toBeUndefined()
  move(7, status)
  // Incomplete news after complete news must not wipe what is shown.
  move(7, { unit: 'minutes', estimatedWaitingTime: 3 })
  expect(result.current).toEqual(status)
})

test('all pets share a connection, which closes with the last that waits', async () => {
  const { connections, move } = openService()
  const bella = await showQueue(1)
  const tom = await showQueue(2)
  const healthy = await showQueue(3, false)
  move(2, status)
  expect([bella.result.current, tom.result.current]).toEqual([undefined, status])

  healthy.unmount()
  bella.unmount()
  expect(connections).toEqual([{ token: 'secret', isOpen: true }])
  // The pet stops waiting while its component stays mounted, so it is the effect's cleanup that
  // closes the connection.
  tom.rerender({ animalId: 2, isWaiting: false })
  expect(connections).toEqual([{ token: 'secret', isOpen: false }])
})

test('another pet has news of its own', async () => {
  const { move } = openService()
  const { result, rerender } = await showQueue(1)
  move(1, status)
  rerender({ animalId: 2, isWaiting: true })
  await act(async () => {})
  move(1, { ...status, placementInQueue: 4 })
  expect(result.current).toBeUndefined()
  move(2, status)
  expect(result.current).toEqual(status)
})

test('an appointment that was loaded again knows better than earlier news', async () => {
  const { move } = openService()
  const { result, rerender } = renderHook(loaded => useQueueStatus(1, true, loaded), { initialProps: status })
  await act(async () => {})
  move(1, { ...status, placementInQueue: 4 })
  expect(result.current?.placementInQueue).toBe(4)
  // The spread makes a new object, and the hook compares loaded statuses by identity. The place of
  // 4 was kept with the former object, so it no longer counts.
  rerender({ ...status, placementInQueue: 2 })
  expect(result.current).toBeUndefined()
  move(1, status)
  expect(result.current).toEqual(status)
})

test('who signs in anew is heard under the new token alone', async () => {
  const { connections } = openService()
  const before = await showQueue(1)
  await userToken.set('another')
  const after = await showQueue(1)
  // The first hook still belongs to the old token, so its end must leave the new connection open.
  before.unmount()
  expect(connections).toEqual([
    { token: 'secret', isOpen: false },
    { token: 'another', isOpen: true },
  ])
  after.unmount()
})
