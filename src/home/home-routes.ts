import type { RouteEntry } from '~/packages/navigation'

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

export const HomeRoutes: RouteEntry[] = []
