import { View } from 'react-native'
import { useTranslation } from '~/packages/localisation'
import { colors, tw } from '~/packages/theme'
import { Fade, Icon, Shimmer, Typography } from '~/packages/ui-kit/atoms'

interface Props {
  /** Formatted; empty where there is none. */
  price: string
  isFreeService?: boolean
  loading?: boolean
  /** On a dark card. */
  highlighted?: boolean
  /** The card's place in the list: prices come one after the other. */
  index?: number
}

const bar = 'bg-light opacity-30'

/** The right end of a service card: its price and the arrow. */
export const PriceSection = ({ price, isFreeService, loading, highlighted, index = 0 }: Props) => {
  const { t } = useTranslation()
  const label = isFreeService ? t('features.booking.service_selection_free_consultation_label') : t('global.from')
  const arrow = <Icon icon="ChevronRightIcon" size={24} fill={highlighted ? colors.white[1] : colors.icon.default} />

  if (loading)
    return (
      <View testID="PriceSectionLoading" style={tw`flex-row items-center`}>
        <View>
          <Shimmer height={10} width={50} extraStyle={highlighted ? bar : ''} />
          <Shimmer height={10} width={30} extraStyle={`ml-5 mt-1 ${highlighted ? bar : ''}`} />
        </View>
        {arrow}
      </View>
    )
  return (
    <View testID="PriceSection" style={tw`flex-row items-center`}>
      {!!price && (
        <Fade delayMs={index * 50}>
          <Typography type="tertiary" text={label} textAlign="right" inverted={highlighted} />
          <Typography
            testID="PriceSectionText"
            type="tertiary"
            text={price}
            textAlign="right"
            extraStyle={highlighted ? 'text-white-1' : 'text-accent'}
          />
        </Fade>
      )}
      {arrow}
    </View>
  )
}
