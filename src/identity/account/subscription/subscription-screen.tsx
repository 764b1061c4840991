/*
 * Lists the facts of the current plan and offers a call or an e-mail to support, since nothing can
 * be changed here. The plan comes from the same query as the account's overview, so it is often at
 * hand already. Otherwise the screen goes from spinner to rows, or to a retry view that asks the
 * service again.
 */
import { Fragment } from 'react'
import { ScrollView, View } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'
import { contacts, formatWithCurrency, formatYearMonthDay, useTranslation } from '~/packages/localisation'
import { openLink } from '~/packages/navigation'
import { tw } from '~/packages/theme'
import { COLUMN } from '~/packages/ui-kit'
import { LoadingSpinner, Typography } from '~/packages/ui-kit/atoms'
import {
  Button,
  ListItemAction,
  ListItemAdditionalInformation,
  ListItemDivider,
  LoadFailed,
} from '~/packages/ui-kit/molecules'
import { useSubscription } from './use-subscription'

/** The owner's plan, and who changes it. Plans are sold in the United States alone. */
export const SubscriptionScreen = () => {
  const { t } = useTranslation({ keyPrefix: 'features.identity.subscription' })
  const { subscription, error, isLoading, fetchSubscription } = useSubscription()

  // Loading means fetching without any answer so far, so the spinner returns during a retry, while
  // a refresh behind a known plan leaves the rows in place.
  if (isLoading) return <LoadingSpinner fullScreen withFadeAnimation />
  // Everything below may rely on a plan being there.
  if (!subscription) return <LoadFailed testID="SubscriptionScreenRetry" failure={error} onRetry={fetchSubscription} />

  const { recurringIntervalCount, price, currency } = subscription.subscriptionPlan
  // The labels serve as React keys further down, so no two rows may share one. The renewal row
  // exists only when the service gives an end date; the start date is the day on which the
  // subscription was created.
  const rows = [
    { label: t('type'), value: `${t('months', { count: recurringIntervalCount })} ${t('unlimited')}` },
    { label: t('price'), value: formatWithCurrency(price, currency) },
    { label: t('start_date'), value: formatYearMonthDay(subscription.createdAt) },
    ...(subscription.endsAt ? [{ label: t('renewal_date'), value: formatYearMonthDay(subscription.endsAt) }] : []),
  ]
  // The content grows to fill the screen and the note has an automatic top margin, so note and
  // buttons sit at the bottom when the rows are few and scroll along when they are many. The phone
  // number loses its blanks for the `tel:` link: "12 34" becomes "1234".
  return (
    <SafeAreaView edges={['bottom', 'left', 'right']} style={tw`flex-1 bg-light`}>
      <ScrollView testID="SubscriptionScreen" contentContainerStyle={tw`${COLUMN} grow px-6`}>
        {rows.map(({ label, value }) => (
          <Fragment key={label}>
            <ListItemAction infoMode primaryLabel={label} value={value} valueStyle="text-body text-black-1" />
            <ListItemDivider extraStyle="my-0" />
          </Fragment>
        ))}
        <View style={tw`mt-auto`}>
          <ListItemAdditionalInformation
            icon="InfoIcon"
            textComponentOverride={
              <Typography text={t('manage_subscription')} extraStyle="shrink text-body text-black-1" />
            }
          />
        </View>
        <View style={tw`gap-4 pb-6 pt-3`}>
          <Button
            type="secondary"
            testID="SubscriptionCallButton"
            text={t('call_button')}
            onPress={() => void openLink(`tel:${contacts.americanSupportPhone.replaceAll(' ', '')}`)}
          />
          <Button
            type="secondary"
            testID="SubscriptionEmailButton"
            text={t('email_button')}
            onPress={() => void openLink(`mailto:${contacts.americanSupportEmail}`)}
          />
        </View>
      </ScrollView>
    </SafeAreaView>
  )
}
