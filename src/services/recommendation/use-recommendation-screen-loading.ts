import { useHasPassed } from '~/packages/ui-kit'

/** So long the application seems to think: a recommendation that flashes up looks like none. */
const LEAST_LOADING_MS = 2500

export const useRecommendationScreenLoading = ({ isTriageJourneyLoading }: { isTriageJourneyLoading: boolean }) => {
  const canEnd = useHasPassed(LEAST_LOADING_MS)
  return { isScreenLoading: !canEnd || isTriageJourneyLoading }
}
