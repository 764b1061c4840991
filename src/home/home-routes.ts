import { t } from '~/packages/localisation'
import { createHeader, type RouteEntry } from '~/packages/navigation'
import { CheckinFeedbackScreen } from '~/src/cases'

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

export const HomeRoutes: RouteEntry[] = [
  {
    name: 'CheckinFeedbackScreen',
    component: CheckinFeedbackScreen,
    options: () => createHeader({ title: t('features.checkin_flow.feedback_screen.title'), showBackButton: true }),
  },
]
