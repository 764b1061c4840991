import { t } from '~/packages/localisation'
import { createHeader, lazyScreen, type RouteEntry } from '~/packages/navigation'
import { colors } from '~/packages/theme'
import { CheckinFeedbackScreen } from '~/src/cases'
import { createAllContentCardsScreenHeader } from './all-content-cards-screen-header'

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      SeeAllSpecialOffersScreen: { disableGoBackScreen?: boolean } | undefined
      SeeAllVetTipsScreen: { disableGoBackScreen?: boolean } | undefined
      SeeAllHealthChecksScreen: { disableGoBackScreen?: boolean } | undefined
      SeeAllHealthToolsScreen: { animalId: number }
      CheckinFeedbackScreen: { caseId: number }
    }
  }
}

export const HomeScreen = lazyScreen(async () => (await import('./home-screen')).HomeScreen)

const lists = () => import('./card-lists/see-all-screens')
const SeeAllSpecialOffersScreen = lazyScreen(async () => (await lists()).SeeAllSpecialOffersScreen)
const SeeAllVetTipsScreen = lazyScreen(async () => (await lists()).SeeAllVetTipsScreen)
const SeeAllHealthChecksScreen = lazyScreen(async () => (await lists()).SeeAllHealthChecksScreen)
const SeeAllHealthToolsScreen = lazyScreen(
  async () => (await import('./card-lists/see-all-health-tools-screen')).SeeAllHealthToolsScreen,
)

export const HomeRoutes: RouteEntry[] = [
  {
    name: 'SeeAllSpecialOffersScreen',
    component: SeeAllSpecialOffersScreen,
    options: ({ route }) => createAllContentCardsScreenHeader(route, 'special-offers'),
  },
  {
    name: 'SeeAllVetTipsScreen',
    component: SeeAllVetTipsScreen,
    options: ({ route }) => createAllContentCardsScreenHeader(route, 'vet-tips'),
  },
  {
    name: 'SeeAllHealthChecksScreen',
    component: SeeAllHealthChecksScreen,
    options: ({ route }) => createAllContentCardsScreenHeader(route, 'health-checks'),
  },
  {
    name: 'SeeAllHealthToolsScreen',
    component: SeeAllHealthToolsScreen,
    options: () => createHeader({ showBackButton: true, headerBackground: colors.main }),
  },
  {
    name: 'CheckinFeedbackScreen',
    component: CheckinFeedbackScreen,
    options: () => createHeader({ title: t('features.checkin_flow.feedback_screen.title'), showBackButton: true }),
  },
]
