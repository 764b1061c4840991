import { useCallback, useSyncExternalStore } from 'react'

/** How many uploads and removals run, by appointment. They outlive the screen that began them. */
const running = new Map<number, number>()
const listeners = new Set<() => void>()

const count = (appointmentId: number, change: number) => {
  running.set(appointmentId, (running.get(appointmentId) ?? 0) + change)
  listeners.forEach(listener => listener())
}

/** Counts until the work has ended, however it ends. */
export const countWork = async <Result>(appointmentId: number, work: () => Promise<Result>) => {
  count(appointmentId, 1)
  try {
    return await work()
  } finally {
    count(appointmentId, -1)
  }
}

const listen = (listener: () => void) => {
  listeners.add(listener)
  return () => void listeners.delete(listener)
}

export const useIsWorkRunning = (appointmentId: number) =>
  useSyncExternalStore(
    listen,
    useCallback(() => (running.get(appointmentId) ?? 0) > 0, [appointmentId]),
  )
