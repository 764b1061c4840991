import type { RouteEntry, SheetPage } from '~/packages/navigation'
import type { VideoRoomCall } from './call-data'
import type { PostConsultationFeedbackParams } from './rating/feedback-params'

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      VideoRoom: { appointmentId: number; petType?: string; call: VideoRoomCall }
      RatingComment: PostConsultationFeedbackParams
    }
    interface SheetParamList {
      PostConsultationFeedbackRating: PostConsultationFeedbackParams
      PostConsultationFeedbackReason: PostConsultationFeedbackParams
      PostConsultationThankYou: PostConsultationFeedbackParams
    }
  }
}

export const ConsultationRoutes: RouteEntry[] = []

/** The pages that this feature shows in a bottom sheet. */
export const ConsultationSheetPages: SheetPage[] = []
