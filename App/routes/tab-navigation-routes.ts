import type { TabRoute } from '~/packages/navigation'
import { colors, featureConfigurations } from '~/packages/theme'
import { MyAnimalsScreen } from '~/src/animals'
import { HomeScreen } from '~/src/home'

/** Has no screen of its own: a press opens the web shop. */
const shop: TabRoute = { name: 'Shop', icon: 'ShopIcon', selectedIcon: 'ShopIcon', component: () => null }

/** The tabs, in their order. */
export const TabNavigationRoutes: TabRoute[] = [
  { name: 'Home', icon: 'HomeIcon', selectedIcon: 'HomeSelectedIcon', component: HomeScreen },
  {
    name: 'Animals',
    icon: 'PetsIcon',
    selectedIcon: 'PetsSelectedIcon',
    component: MyAnimalsScreen,
    headerBackground: colors.main,
  },
  ...(featureConfigurations.shopEnabled ? [shop] : []),
]
