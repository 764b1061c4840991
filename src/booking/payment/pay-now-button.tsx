import { View } from 'react-native'
import { handleEventTracker } from '~/packages/analytics'
import { useTranslation } from '~/packages/localisation'
import { usePriceMarketId } from '~/packages/service-access'
import { tw } from '~/packages/theme'
import { useOneAtATime } from '~/packages/ui-kit'
import { Fade, Icon, iconExists, Shimmer, Typography } from '~/packages/ui-kit/atoms'
import { Button } from '~/packages/ui-kit/molecules'
import { useGetPaymentProviderForCountryQuery, type PaymentProvider } from './checkout-api'

const LOGOS: Record<string, string | undefined> = {
  stripe: 'StripeIcon',
  kustom: 'KlarnaIcon',
  gp: 'GlobalPaymentsIcon',
}

/** It takes payments under the name of the application. */
const UNNAMED_PROVIDER = 'gp'

const HandledBy = ({ provider: { key, name } }: { provider: PaymentProvider }) => {
  const { t } = useTranslation()
  const logo = LOGOS[key] ?? ''
  const text = t('features.booking.payment_handled_by')
  return (
    <View accessible aria-label={`${text} ${name}`} role="group" style={tw`flex-row items-center justify-center gap-1`}>
      <Typography text={text} extraStyle="text-black-1" />
      {iconExists(logo) && (
        <View style={tw`-mx-2`}>
          {/* The name stands in the middle of a wider drawing. */}
          <Icon icon={logo} testID={logo} accessibilityLabel={name} />
        </View>
      )}
    </View>
  )
}

interface Props {
  onPress: () => Promise<void>
  isButtonLoading: boolean
}

/** Leads to the payment, and says whose page that will be. */
export const PayNowButton = ({ onPress, isButtonLoading }: Props) => {
  const { t } = useTranslation()
  const marketId = usePriceMarketId() ?? 0
  const {
    currentData: provider,
    isError,
    isFetching,
    refetch,
  } = useGetPaymentProviderForCountryQuery(marketId, { refetchOnMountOrArgChange: true })
  const [press, isChecking] = useOneAtATime(async () => {
    handleEventTracker('pay_now_click', { payment_option: provider?.key })
    await onPress()
  })

  if (isError && !provider && !isFetching)
    return <Button text={t('global.retry')} onPress={() => void refetch()} testID="RetryPaymentProviderButton" />

  if (!provider || isButtonLoading)
    return (
      <Fade style={tw`items-center gap-2`}>
        <Shimmer height={40} />
        <Shimmer height={16} width="50%" />
      </Fade>
    )

  return (
    <Fade style={tw`gap-2`}>
      <Button text={t('features.booking.pay_now')} isLoading={isChecking} onPress={press} testID="PayNowButton" />
      {provider.key !== UNNAMED_PROVIDER && <HandledBy provider={provider} />}
    </Fade>
  )
}
