import { fetchedLater } from '~/packages/ui-kit/atoms'

const icons = () => import('./step-icons')

/** What others may draw of a check-in. */
export const CheckinSteps = fetchedLater(async () => (await import('./checkin-steps')).CheckinSteps, null)
export const StepActions = fetchedLater(async () => (await import('./step-actions')).StepActions, null)
export const RecommendedActions = fetchedLater(
  async () => (await import('./recommended-actions')).RecommendedActions,
  null,
)
export const AnimatedIconWrapper = fetchedLater(async () => (await icons()).AnimatedIconWrapper, null)
export const QuilmarIcon = fetchedLater(async () => (await icons()).QuilmarIcon, null)
