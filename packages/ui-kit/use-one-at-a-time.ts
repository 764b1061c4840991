import { useRef, useState } from 'react'

/**
 * While an action runs a second press does nothing, and gives nothing; it may come before the button is drawn anew. Gives
 * the action with this guard, and whether it is running. Where the same button serves one `subject` after the other, such
 * as pets, each has its own turn.
 */
export const useOneAtATime = <Given extends unknown[], Outcome>(
  action: (...given: Given) => Promise<Outcome>,
  subject?: unknown,
) => {
  const latest = useRef<{ subject: unknown }>(undefined)
  const [running, setRunning] = useState<{ subject: unknown }>()

  const run = async (...given: Given) => {
    if (latest.current && latest.current.subject === subject) return
    const turn = { subject }
    latest.current = turn
    setRunning(turn)
    try {
      return await action(...given)
    } finally {
      if (latest.current === turn) {
        latest.current = undefined
        setRunning(undefined)
      }
    }
  }

  return [run, !!running && running.subject === subject] as const
}
