import { quilmarApi } from '~/packages/service-access'

export interface NotificationSettings {
  /** Messages about the owner's appointments. */
  pushEnabled: boolean
  marketingPushEnabled: boolean
}

interface Answer {
  data: NotificationSettings
}

export const notificationApi = quilmarApi.injectEndpoints({
  endpoints: build => ({
    getNotificationSettings: build.query<Answer, void>({ query: () => '/api/v2/push-notifications/settings' }),
    updatePushNotifications: build.mutation<Answer, boolean>({
      query: pushEnabled => ({
        url: '/api/v2/push-notifications/opt-out',
        method: 'PUT',
        body: { pushEnabled },
      }),
      onQueryStarted: async (_wish, { dispatch, queryFulfilled }) => {
        const answer = await queryFulfilled.catch(() => undefined)
        if (answer)
          void dispatch(notificationApi.util.upsertQueryData('getNotificationSettings', undefined, answer.data))
      },
    }),
  }),
})

export const { useGetNotificationSettingsQuery, useUpdatePushNotificationsMutation } = notificationApi
