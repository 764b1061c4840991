/*
 * Joins the two kinds of push messages into one set of values and actions. Both flags live in the
 * query's cache entry: the appointment flag changes through the service's mutation, the marketing
 * flag through `customerMessaging` and then a direct write to the cache. Either toggle does
 * nothing until settings are there, since the new value is the opposite of the stored one.
 */
import { useCallback, useEffect, useRef } from 'react'
import { useDispatch } from 'react-redux'
import { Sentry } from '~/packages/monitoring'
import { useGlobalDialog, useVisitEffect } from '~/packages/navigation'
import { customerMessaging } from '~/packages/platform/customer-messaging'
import { useOneAtATime } from '~/packages/ui-kit'
import {
  keepNotificationSettings,
  useGetNotificationSettingsQuery,
  useUpdatePushNotificationsMutation,
} from './notification-api'

const report = (error: unknown) => Sentry.captureException(error, { extra: { place: 'useNotificationSettings' } })

/** Which messages the owner wants on their devices. The service's last answer counts. */
export const useNotificationSettings = () => {
  const dispatch = useDispatch()
  const { showRequestFailure } = useGlobalDialog()
  const { data, error, isError, isLoading, isFetching, refetch } = useGetNotificationSettingsQuery()
  const [updatePushNotifications, update] = useUpdatePushNotificationsMutation()
  const settings = data?.data

  // The callback for visits has to stay the same function, yet must see the latest `isError` and
  // `refetch`. The ref, renewed after every render, gives it both.
  const loadAgain = useRef(() => {})
  useEffect(() => {
    loadAgain.current = () => void (isError && refetch())
  })
  useVisitEffect(useCallback(() => loadAgain.current(), []))

  const togglePushNotifications = async () => {
    if (!settings) return
    // The mutation hands back its error instead of throwing, so there is nothing to catch.
    const { error } = await updatePushNotifications(!settings.pushEnabled)
    if (!error) return
    report(error)
    showRequestFailure(error)
  }

  const [toggleMarketingPush, isAskingMarketing] = useOneAtATime(async () => {
    if (!settings) return
    const marketingPushEnabled = !settings.marketingPushEnabled
    try {
      await customerMessaging.subscribe(marketingPushEnabled)
      // Written only after the subscription has gone through. The whole entry is replaced, so the
      // appointment flag has to be copied along.
      dispatch(keepNotificationSettings({ data: { ...settings, marketingPushEnabled } }))
    } catch (error) {
      report(error)
    }
  })

  // `isLoading` covers the first load alone. A new try after a failure shows as fetching without
  // settings, and counts as loading too.
  return {
    settings,
    loading: isLoading || (isFetching && !settings) || update.isLoading || isAskingMarketing,
    error: error && JSON.stringify(error),
    togglePushNotifications,
    toggleMarketingPush,
  }
}
