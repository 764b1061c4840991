import { quilmarApi } from '~/packages/service-access'

export interface Subscription {
  subscriptionPlan: {
    /** In months. */
    recurringIntervalCount: number
    price: number
    currency: { currencyCode: string }
  }
  createdAt: string
  /** The day on which it renews. */
  endsAt?: string
}

const subscriptionApi = quilmarApi.injectEndpoints({
  endpoints: build => ({
    getSubscription: build.query<Subscription | null, void>({
      // "Not found" says that there is none. As a failure, every part of the account would ask for it again.
      query: () => ({
        url: '/api/v2/payments/subscriptions',
        validateStatus: ({ ok, status }) => ok || status === 404,
      }),
      transformResponse: (answer: { data?: Subscription | null } | null) => answer?.data ?? null,
    }),
  }),
})

export const { useGetSubscriptionQuery, useLazyGetSubscriptionQuery } = subscriptionApi
