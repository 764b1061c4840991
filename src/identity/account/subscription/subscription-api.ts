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
      query: () => '/api/v2/payments/subscriptions',
      transformResponse: (answer: { data?: Subscription | null } | null) => answer?.data ?? null,
    }),
  }),
})

export const { useGetSubscriptionQuery, useLazyGetSubscriptionQuery } = subscriptionApi
