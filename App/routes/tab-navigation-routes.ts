import { createFoundationalChain, type TabRoute } from '~/packages/navigation'
import { colors, featureConfigurations } from '~/packages/theme'
import { MyAnimalsScreen } from '~/src/animals'
import { CasesOverviewChain, CasesOverviewScreen } from '~/src/cases'
import { HomeScreen } from '~/src/home'
import { AccountScreen } from '~/src/identity'

/** Where a press on the tab "Cases" leads, and in a case that a link has opened. */
export const CasesOverviewTabChain = createFoundationalChain(CasesOverviewChain())

/** Has no screen of its own: a press opens the web shop. */
const shop: TabRoute = { name: 'Shop', icon: 'ShopIcon', selectedIcon: 'ShopIcon', component: () => null }

/** The tabs, in their order. */
export const TabNavigationRoutes: TabRoute[] = [
  { name: 'Home', icon: 'HomeIcon', selectedIcon: 'HomeSelectedIcon', component: HomeScreen },
  {
    name: 'Cases',
    icon: 'AppointmentIcon',
    selectedIcon: 'AppointmentSelectedIcon',
    component: CasesOverviewScreen,
    headerBackground: colors.main,
    params: { ...CasesOverviewTabChain.params },
  },
  {
    name: 'Animals',
    icon: 'PetsIcon',
    selectedIcon: 'PetsSelectedIcon',
    component: MyAnimalsScreen,
    headerBackground: colors.main,
  },
  ...(featureConfigurations.shopEnabled ? [shop] : []),
  { name: 'Account', icon: 'AccountIcon', selectedIcon: 'AccountSelectedIcon', component: AccountScreen },
]
