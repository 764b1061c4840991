import { JourneyHeader } from '../questions/journey-header'

/** There is no way back to the questions. */
export const RecommendationScreenHeader = ({ onClose }: { onClose: () => void }) => (
  <JourneyHeader testID="RecommendationScreenHeader" onClose={onClose} />
)
