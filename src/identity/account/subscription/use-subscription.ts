import { useCallback } from 'react'
import { US_COUNTRY_ID } from '~/packages/constants'
import { isRequestFailure, useUser } from '~/packages/service-access'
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
  const hasNone = data === null || (isRequestFailure(error) && error.status === 404)

  return {
    subscriptionEnabled,
    error,
    subscription: hasNone ? undefined : data,
    hasSubscription: hasNone ? false : data && true,
    isFirstLoad,
    isLoading: isFirstLoad || (isFetching && !data && !hasNone),
    fetchSubscription: useCallback(() => void (subscriptionEnabled && refetch()), [subscriptionEnabled, refetch]),
  }
}
