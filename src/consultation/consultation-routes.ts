import { t } from '~/packages/localisation'
import { createHeader, createHeaderTitle, lazyScreen, type RouteEntry, type SheetPage } from '~/packages/navigation'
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

/** Called as soon as a call rings, so that the room opens at one press. */
export const loadVideoRoom = async () => (await import('./room/video-room')).VideoRoom

const VideoRoom = lazyScreen(loadVideoRoom)
const RatingComment = lazyScreen(async () => (await import('./rating/rating-comment')).RatingComment)

const ratingPages = () => import('./rating/rating-pages')
export const BottomSheetRatingScreen = lazyScreen(async () => (await ratingPages()).BottomSheetRatingScreen)
export const BottomSheetRatingReasonScreen = lazyScreen(async () => (await ratingPages()).BottomSheetRatingReasonScreen)
export const BottomSheetThankYouScreen = lazyScreen(async () => (await ratingPages()).BottomSheetThankYouScreen)

export const ConsultationRoutes: RouteEntry[] = [
  { name: 'VideoRoom', component: VideoRoom, options: { headerShown: false, gestureEnabled: false } },
  {
    name: 'RatingComment',
    component: RatingComment,
    options: () =>
      createHeader({
        headerTitle: createHeaderTitle(t('features.consultation.post_consultation_feedback.comment.header')),
      }),
  },
]

/** The pages that this feature shows in a bottom sheet. */
export const ConsultationSheetPages: SheetPage[] = [
  { name: 'PostConsultationFeedbackRating', component: BottomSheetRatingScreen },
  { name: 'PostConsultationFeedbackReason', component: BottomSheetRatingReasonScreen },
  { name: 'PostConsultationThankYou', component: BottomSheetThankYouScreen },
]
