import { useEffect, useState } from 'react'

/** Whether so much time has passed since this was first drawn, or since the given subject became what it is. */
export const useHasPassed = (ms: number, subject?: unknown) => {
  const [passed, setPassed] = useState<{ subject: unknown }>()
  useEffect(() => {
    const timer = setTimeout(() => setPassed({ subject }), ms)
    return () => clearTimeout(timer)
  }, [ms, subject])
  return !!passed && passed.subject === subject
}
