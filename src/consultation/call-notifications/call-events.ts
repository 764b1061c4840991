import { appId, handleEventTracker } from '~/packages/analytics'
import { getHttpClient, userToken } from '~/packages/service-access'
import type { CallAnalytics } from '../call-data'

/** What becomes of a call, as the service writes it. */
export const VideoCallEvents = { Answered: 'Answered', Rejected: 'Rejected', Hangup: 'Hangup' } as const

/** `appointment_ID` and what the call says for analytics. */
type TrackingProperties = CallAnalytics

const idOf = (text = '') => (/^\d/.test(text) ? Number.parseInt(text, 10) : text)

/** Nobody waits for it: a call goes on whatever becomes of the report. */
const tellService = (event: string, token: string, { appointment_ID }: TrackingProperties, countryId?: number) => {
  const appointmentId = idOf(appointment_ID)
  getHttpClient(countryId)
    .setAuthHeader(token)
    .setHeader('funnel', appId)
    .makeRequest({
      method: 'POST',
      url: `/api/appointments/${appointmentId}/event/call`,
      data: { appointmentId, event },
    })
    .catch(() => {})
}

export const reportReceivedCall = (properties: TrackingProperties) =>
  handleEventTracker('call_notification_receive', properties)

export const reportAnsweredCall = (token: string, properties: TrackingProperties, countryId?: number) => {
  handleEventTracker('call_notification_accept_click', properties)
  tellService(VideoCallEvents.Answered, token, properties, countryId)
}

export const reportRejectedCall = (token: string, properties: TrackingProperties, countryId?: number) => {
  handleEventTracker('call_notification_reject_click', properties)
  tellService(VideoCallEvents.Rejected, token, properties, countryId)
}

/** For who has no token of the call. */
export const reportAnsweredCallAuthenticated = async (properties: TrackingProperties, countryId?: number) => {
  const token = await userToken.get()
  if (token) reportAnsweredCall(token, properties, countryId)
}
