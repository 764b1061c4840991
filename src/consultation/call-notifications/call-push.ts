import { extractAnalyticsData } from '~/packages/analytics'
import { isCallNotification } from '~/packages/notifications'
import type { PushData } from '~/packages/platform/push'
import type { CallAnalytics } from '../call-data'

/** The data of the message that lets a phone ring. */
export interface CallPushData extends PushData {
  uuid: string
  appointmentId: string
  vetDisplayName: string
  description: string
  accept_btn: string
  decline_btn: string
  /** The bearer token of this call. */
  jwt: string
  analytics_pet_type: string
  /** The realtime service's key, for the vet's hang-up. */
  pusherAppKey: string
}

export const isCallPush = (data?: PushData): data is CallPushData => isCallNotification(data) && !!data?.uuid

export const appointmentIdOf = ({ appointmentId }: CallPushData) => Number.parseInt(appointmentId, 10)

export const trackingDataOf = (data: CallPushData): CallAnalytics => ({
  ...(extractAnalyticsData(data) as CallAnalytics),
  appointment_ID: data.appointmentId,
})
