import type { TabRoute } from '~/packages/navigation'
import { HomeScreen } from '~/src/home'

/** The tabs, in their order. */
export const TabNavigationRoutes: TabRoute[] = [
  { name: 'Home', icon: 'HomeIcon', selectedIcon: 'HomeSelectedIcon', component: HomeScreen },
]
