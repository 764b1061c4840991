import { t } from '~/packages/localisation'
import { createHeader, lazyScreen, type RouteEntry } from '~/packages/navigation'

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

/** The cases take their cards from here, so their screen comes when it is opened. */
const CheckinFeedbackScreen = lazyScreen(async () => (await import('~/src/cases')).CheckinFeedbackScreen)

export const HomeRoutes: RouteEntry[] = [
  {
    name: 'CheckinFeedbackScreen',
    component: CheckinFeedbackScreen,
    options: () => createHeader({ title: t('features.checkin_flow.feedback_screen.title'), showBackButton: true }),
  },
]
