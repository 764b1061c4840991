import type { ParamsToCome, RouteEntry, SheetPage } from '~/packages/navigation'

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      VideoRoom: ParamsToCome
      RatingComment: ParamsToCome
    }
    interface SheetParamList {
      PostConsultationFeedbackRating: ParamsToCome
      PostConsultationFeedbackReason: ParamsToCome
      PostConsultationThankYou: ParamsToCome
    }
  }
}

export const ConsultationRoutes: RouteEntry[] = []

/** The pages that this feature shows in a bottom sheet. */
export const ConsultationSheetPages: SheetPage[] = []
