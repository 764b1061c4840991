import { useCallback } from 'react'
import { US_COUNTRY_ID } from '~/packages/constants'
import { useUser } from '~/packages/service-access'
import { featureConfigurations } from '~/packages/theme'
import { useGetSubscriptionQuery } from './subscription-api'

/** What the owner has bought outside the application. Only the service's word makes it none: nobody should pay twice. */
export const useSubscription = () => {
  const subscriptionEnabled = useUser().user.countryId === US_COUNTRY_ID && featureConfigurations.subscriptionEnabled
  const {
    data,
    error,
    isLoading: isFirstLoad,
    isFetching,
    refetch,
  } = useGetSubscriptionQuery(undefined, {
    skip: !subscriptionEnabled,
  })

  return {
    subscriptionEnabled,
    error,
    subscription: data ?? undefined,
    hasSubscription: data === null ? false : data && true,
    isFirstLoad,
    isLoading: isFetching && data === undefined,
    fetchSubscription: useCallback(() => void (subscriptionEnabled && refetch()), [subscriptionEnabled, refetch]),
  }
}
