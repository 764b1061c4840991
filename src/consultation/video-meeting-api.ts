/*
 * Adds two appointment queries to the shared API client and exports their hooks: one for entering
 * the video session, one for what follows the consultation.
 */
import { quilmarApi, readRecord } from '~/packages/service-access'

/** What lets this owner into the video session of one appointment. */
export interface VideoSettings {
  apiKey: string
  sessionId: string
  videoToken: string
}

interface PostConsultation {
  /** The service decides whether the owner is asked how it was. */
  shouldShowRatingModal: boolean
  animal: { animalType: { name: string } }
  insurance?: { name: string } | null
  service: { name: string }
}

export const videoMeetingApi = quilmarApi.injectEndpoints({
  // The two differ in how long an unused result stays cached. Video settings are dropped as soon
  // as no component uses them, so a later room doesn't start from old ones; the post-consultation
  // answer is kept for 30 seconds.
  endpoints: build => ({
    getAppointmentVideoSettings: build.query<VideoSettings, number>({
      query: appointmentId => ({ url: `api/v2/appointments/${appointmentId}/video-settings`, method: 'GET' }),
      transformResponse: readRecord<VideoSettings>,
      keepUnusedDataFor: 0,
    }),
    getShowPostConsultation: build.query<PostConsultation, number>({
      query: appointmentId => ({ url: `api/v2/appointments/${appointmentId}/show-post-consultation`, method: 'GET' }),
      transformResponse: readRecord<PostConsultation>,
      keepUnusedDataFor: 30,
    }),
  }),
})

export const {
  useGetAppointmentVideoSettingsQuery,
  useGetShowPostConsultationQuery,
  useLazyGetShowPostConsultationQuery,
} = videoMeetingApi
