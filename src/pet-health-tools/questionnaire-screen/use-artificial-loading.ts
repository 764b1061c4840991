import { useEffect, useState } from 'react'

const READABLE_MS = 600

/** Goes on for a moment after the request, so that what is said meanwhile doesn't only flash up. */
export const useArtificialLoading = ({ isLoading }: { isLoading: boolean }) => {
  const [isShown, setIsShown] = useState(isLoading)
  if (isLoading && !isShown) setIsShown(true)

  useEffect(() => {
    if (isLoading || !isShown) return
    const timer = setTimeout(() => setIsShown(false), READABLE_MS)
    return () => clearTimeout(timer)
  }, [isLoading, isShown])
  return isShown
}
