/*
 * Shows the subscription part of the account: a row that leads to the plan's own screen, or a list
 * of benefits with a button to the sign-up page. Which of them appears hangs on the three values
 * of `hasSubscription`: true, false, or undefined while nothing is certain.
 */
import { useNavigation } from '@react-navigation/native'
import { View } from 'react-native'
import { getSubscriptionClickEvent } from '~/packages/analytics'
import { formatYearMonthDay, useTranslation } from '~/packages/localisation'
import { colors, tw } from '~/packages/theme'
import { useVeilAtNews } from '~/packages/ui-kit'
import { Icon, Typography } from '~/packages/ui-kit/atoms'
import { Button, ListItemAction } from '~/packages/ui-kit/molecules'
import { AccountSection } from '../account-parts'
import { useSubscription } from './use-subscription'

/**
 * `as const` keeps the exact keys, which `t` is then called with one by one.
 */
const benefits = ['unlimited_consultations', 'availability', 'months_available'] as const

const SIGN_UP_PAGE = 'https://signup.quilmar.example/us/subscription-select'

const SubscriptionOffer = () => {
  const { t } = useTranslation({ keyPrefix: 'features.identity.subscription' })
  const navigation = useNavigation()
  const open = () => {
    getSubscriptionClickEvent()
    navigation.navigate('GetSubscriptionScreen', { url: SIGN_UP_PAGE })
  }
  return (
    <>
      <View style={tw`gap-2 pb-5 pt-3`}>
        {benefits.map(benefit => (
          <View key={benefit} style={tw`flex-row gap-3`}>
            <Icon icon="CheckMarkIcon" size={24} fill={colors.icon.default} />
            <Typography type="primary" text={t(benefit)} extraStyle="shrink" />
          </View>
        ))}
      </View>
      <Button
        testID="GetSubscriptionButton"
        text={t('get_subscription_button')}
        onPress={open}
        extraContainerStyle="mb-3"
      />
    </>
  )
}

/** The owner's plan, or what one would give. Nothing until that is known. */
export const SubscriptionInfo = () => {
  const { t } = useTranslation({ keyPrefix: 'features.identity.subscription' })
  const navigation = useNavigation()
  const { subscription, hasSubscription } = useSubscription()
  useVeilAtNews(hasSubscription ?? 'to come') // the settings stand below it
  // Undefined also after a failed request, and where subscriptions are not enabled. The offer
  // therefore appears only when the service has said that there is no plan, and an owner who has
  // one is not asked to buy again because of a bad connection.
  if (hasSubscription === undefined) return null

  // With a plan of 3 months the row's label begins with the text for a count of 3. The renewal
  // line is left out when there is no end date.
  const plan = subscription?.subscriptionPlan
  return (
    <View testID="SubscriptionInfo">
      <AccountSection title={t('subscription')}>
        {plan ? (
          <ListItemAction
            testID="SubscriptionRow"
            primaryLabel={`${t('months', { count: plan.recurringIntervalCount })} ${t('with_unlimited_consultations')}`}
            secondaryLabel={
              subscription.endsAt ? t('renews', { date: formatYearMonthDay(subscription.endsAt) }) : undefined
            }
            onPress={() => navigation.navigate('SubscriptionScreen')}
          />
        ) : (
          <SubscriptionOffer />
        )}
      </AccountSection>
    </View>
  )
}
