import type { ParamsToCome, RouteEntry } from '~/packages/navigation'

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
