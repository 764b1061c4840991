import { dialogRoutes } from './dialog-routes'
import { featureRoutes } from './feature-routes'

/** All that the root stack can show. */
export const rootRouteNames = new Set([
  'TabNavigator',
  'BottomSheet',
  ...[...featureRoutes, ...dialogRoutes].map(({ name }) => name),
])
