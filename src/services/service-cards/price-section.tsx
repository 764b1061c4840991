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

/** Whatever the price, it takes the room that was kept for it: no name breaks anew, and no card below moves. */
const PRICE_WIDTH = 'min-w-14'
const TWO_LINES = ' \n '

/** The right end of a service card: its price and the arrow. */
export const PriceSection = ({ price, isFreeService, loading, highlighted, index = 0 }: Props) => {
  const { t } = useTranslation()
  const label = isFreeService ? t('features.booking.service_selection_free_consultation_label') : t('global.from')
  const arrow = <Icon icon="ChevronRightIcon" size={24} fill={highlighted ? colors.white[1] : colors.icon.default} />

  if (loading)
    return (
      <View testID="PriceSectionLoading" style={tw`flex-row items-center`}>
        <View style={tw`${PRICE_WIDTH}`}>
          <Typography type="tertiary" text={TWO_LINES} />
          <View style={tw`absolute inset-0 items-end justify-center`}>
            <Shimmer height={10} width={50} extraStyle={highlighted ? bar : ''} />
            <Shimmer height={10} width={30} extraStyle={`mt-1 ${highlighted ? bar : ''}`} />
          </View>
        </View>
        {arrow}
      </View>
    )
  return (
    <View testID="PriceSection" style={tw`flex-row items-center`}>
      {!!price && (
        <Fade delayMs={index * 50} style={tw`${PRICE_WIDTH}`}>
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
