import { View } from 'react-native'
import { useTranslation } from '~/packages/localisation'
import { tw } from '~/packages/theme'
import { CardWrapper } from '~/packages/ui-kit'
import { Shimmer, Typography } from '~/packages/ui-kit/atoms'

interface Props {
  title: string
  description: string
  disabled?: boolean
  highlighted?: boolean
  loading?: boolean
  /** Formatted; empty where there is none. */
  price: string
  isFreeService?: boolean
  onPress: () => void
  testID?: string
}

const shimmer = 'rounded opacity-60'

/** One service with what it is about and what it costs. */
export const ServiceCard = ({
  title,
  description,
  disabled = false,
  highlighted = false,
  loading = true,
  price,
  isFreeService = false,
  onPress,
  testID = 'ServiceCard',
}: Props) => {
  const { t } = useTranslation()
  const label = isFreeService ? t('features.booking.service_selection_free_consultation_label') : t('global.from')

  return (
    <CardWrapper
      testID={testID}
      onPress={onPress}
      disabled={disabled}
      backgroundColorOverride={highlighted ? 'bg-dark' : 'bg-light'}
      additionalStyles="gap-4 p-4"
    >
      <View style={tw`gap-1`}>
        <Typography type="h3" text={title} inverted={highlighted} disabled={disabled} />
        <Typography text={description} inverted={highlighted} disabled={disabled} />
      </View>
      {loading && (
        <View testID="ServiceCardPriceShimmer" style={tw`flex-row items-center gap-2`}>
          <Shimmer testID="ServiceCardPriceShimmerChildren" width={35} height={22} extraStyle={shimmer} />
          <Shimmer width={63} height={22} extraStyle={shimmer} />
        </View>
      )}
      {!loading && !!price && (
        <View style={tw`flex-row items-baseline gap-2`}>
          <Typography text={label} inverted={highlighted} disabled={disabled} />
          <Typography
            type="h3"
            text={price}
            inverted={highlighted}
            disabled={disabled}
            extraStyle={highlighted || disabled ? '' : 'text-accent'}
          />
        </View>
      )}
    </CardWrapper>
  )
}
