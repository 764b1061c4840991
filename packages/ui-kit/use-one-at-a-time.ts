import { useRef, useState } from 'react'

/**
 * While an action runs a second press does nothing, and gives nothing; it may come before the button is drawn anew. Gives
 * the action with this guard, and whether it is running.
 */
export const useOneAtATime = <Given extends unknown[], Outcome>(action: (...given: Given) => Promise<Outcome>) => {
  const isBusy = useRef(false)
  const [isRunning, setIsRunning] = useState(false)

  const run = async (...given: Given) => {
    if (isBusy.current) return
    isBusy.current = true
    setIsRunning(true)
    try {
      return await action(...given)
    } finally {
      isBusy.current = false
      setIsRunning(false)
    }
  }

  return [run, isRunning] as const
}
