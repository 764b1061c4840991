import { createContext, useSyncExternalStore } from 'react'

/** Whether another screen lies over the one in which this is drawn. A dialog goes with its screen. */
export const CoveredContext = createContext(false)

let closed = 0
const listeners = new Set<() => void>()

export const tellWindowClosed = () => {
  closed++
  listeners.forEach(tell => tell())
}

const listen = (tell: () => void) => {
  listeners.add(tell)
  return () => void listeners.delete(tell)
}

/** Counts the windows that have closed. After each the screen below has just come back. */
export const useClosedWindows = () =>
  useSyncExternalStore(
    listen,
    () => closed,
    () => closed,
  )
