import { useEffect, useState } from 'react'

/** Whether so much time has passed since the key became what it is. */
export const useIsLate = (key: unknown, patienceMs: number) => {
  const [lateKey, setLateKey] = useState<unknown>()
  useEffect(() => {
    const timer = setTimeout(() => setLateKey(key), patienceMs)
    return () => clearTimeout(timer)
  }, [key, patienceMs])
  return lateKey === key
}
