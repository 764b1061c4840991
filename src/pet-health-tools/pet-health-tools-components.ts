/*
 * Gives other features components of this one without loading their modules along with this file.
 * Each import has to stay inside its function: a static import of the same module would load it at
 * once and undo the delay.
 */
import { fetchedLater } from '~/packages/ui-kit/atoms'

/** What other features draw of the health tools. It is fetched when it is first drawn. */
export const AnimalHealthAssessmentsSection = fetchedLater(
  async () => (await import('./animal-health-assessments-section')).AnimalHealthAssessmentsSection,
  null,
)
export const CustomHealthToolCard = fetchedLater(
  async () => (await import('./cards/custom-health-tool-card')).CustomHealthToolCard,
  null,
)
export const SingleHealthCheckContentCardSection = fetchedLater(
  async () => (await import('./cards/single-health-check-content-card-section')).SingleHealthCheckContentCardSection,
  null,
)
export const ScaleIllustration = fetchedLater(
  async () => (await import('./illustrations/scale-illustration')).ScaleIllustration,
  null,
)
export const WeightIllustration = fetchedLater(
  async () => (await import('./illustrations/weight-illustration')).WeightIllustration,
  null,
)
