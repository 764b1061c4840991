/*
 * Reads the push settings and changes the one for appointments, with the query's cache entry as
 * the single place where they are kept. A change that succeeds writes its answer into that entry,
 * so the readers of the query see it without a second request.
 */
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
      // The argument is the state that is wanted, not a flag for opting out: true asks for
      // messages.
      query: pushEnabled => ({
        url: '/api/v2/push-notifications/opt-out',
        method: 'PUT',
        body: { pushEnabled },
      }),
      onQueryStarted: async (_wish, { dispatch, queryFulfilled }) => {
        // A refusal ends here as undefined, so this handler does not reject and the cache keeps
        // its value. The caller still finds the error in the mutation's own result.
        const answer = await queryFulfilled.catch(() => undefined)
        if (answer) dispatch(keepNotificationSettings(answer.data))
      },
    }),
  }),
})

/** Puts what the service has just said in the place of its earlier answer. */
export const keepNotificationSettings = (value: Answer) =>
  notificationApi.util.upsertQueryEntries([{ endpointName: 'getNotificationSettings', arg: undefined, value }])

export const { useGetNotificationSettingsQuery, useUpdatePushNotificationsMutation } = notificationApi
