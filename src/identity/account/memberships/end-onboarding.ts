import { startFrom } from '~/packages/navigation'

/** After the question about memberships. An owner without pets may then add the first one. */
export const endOnboarding = (canNavigateToAccountCompleted = false) =>
  startFrom(canNavigateToAccountCompleted ? 'AccountCompletedScreen' : 'TabNavigator')
