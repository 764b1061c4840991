import { useEffect, useState } from 'react'

/** So long the application seems to think: a recommendation that flashes up looks like none. */
const LEAST_LOADING_MS = 2500

export const useRecommendationScreenLoading = ({ isTriageJourneyLoading }: { isTriageJourneyLoading: boolean }) => {
  const [isWaiting, setIsWaiting] = useState(true)

  useEffect(() => {
    const timer = setTimeout(() => setIsWaiting(false), LEAST_LOADING_MS)
    return () => clearTimeout(timer)
  }, [])

  return { isScreenLoading: isWaiting || isTriageJourneyLoading }
}
