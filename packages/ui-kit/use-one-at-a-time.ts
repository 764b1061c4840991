import { useRef, useState } from 'react'

/**
 * While an action runs a second press does nothing; it may come before the button is drawn anew. Gives the action with
 * this guard, and whether it is running.
 */
export const useOneAtATime = <Given extends unknown[]>(action: (...given: Given) => Promise<unknown>) => {
  const isBusy = useRef(false)
  const [isRunning, setIsRunning] = useState(false)

  const run = async (...given: Given) => {
    if (isBusy.current) return
    isBusy.current = true
    setIsRunning(true)
    try {
      await action(...given)
    } finally {
      isBusy.current = false
      setIsRunning(false)
    }
  }

  return [run, isRunning] as const
}
