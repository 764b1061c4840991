import { View } from 'react-native'
import { useTranslation } from '~/packages/localisation'
import { featureConfigurations, tw } from '~/packages/theme'
import { CARD_CORNERS, CardWrapper } from '~/packages/ui-kit'
import { Image, Typography } from '~/packages/ui-kit/atoms'
import { Button } from '~/packages/ui-kit/molecules'
import type { ContentCard } from '../content-cards/content-card'
import { useCardPress } from '../content-cards/use-card-press'
import { CornerBadge } from './corner-badge'

interface Props {
  card: ContentCard
  /** The card fades in when it comes. */
  animated?: boolean
  /** The place in a list. */
  index?: number
}

const isBordered = featureConfigurations.brazeCardHighlight === 'border'

export const SpecialOfferCard = ({ card, animated = true, index = 0 }: Props) => {
  const { t } = useTranslation()
  const { title, cardDescription, image, url, domain, extras = {} } = card
  const press = useCardPress(card, 'special_offer_card')

  const imageAlign = extras['image-align'] ?? 'left'
  const disclaimer = extras['disclaimer-text']
  const pictureAt = (side: 'left' | 'right', measures: string) =>
    !!image &&
    imageAlign === side && (
      <Image testID="SpecialOfferCardImage" source={{ uri: image }} size="m" containerStyle={measures} />
    )

  return (
    <CardWrapper
      testID="SpecialOfferCard"
      onPress={press}
      holdsButton={!!url}
      pressedOpacity={0.9}
      animated={animated}
      index={index}
      backgroundColorOverride="bg-main"
      additionalStyles={`mb-4 grow ${isBordered ? 'border-2 border-dark' : ''}`}
    >
      <View
        style={tw`grow overflow-hidden px-4 pt-6 ${disclaimer ? 'pb-3' : 'pb-6'}
          ${isBordered ? 'rounded-small bg-white-1' : `bg-attention-solid ${CARD_CORNERS}`}`}
      >
        <View style={tw`flex-row gap-4`}>
          {pictureAt('left', 'h-[130px] w-[130px]')}
          <View style={tw`min-w-0 flex-1 gap-3`}>
            <Typography type="h3" text={title} />
            <Typography text={cardDescription} extraStyle="text-black-1" />
          </View>
          {pictureAt('right', 'h-16 w-16')}
        </View>
        {!!url && (
          <View style={tw`mt-auto pt-3`}>
            <Button text={domain || t('features.home.special_offers.shop_now')} onPress={press} />
          </View>
        )}
        {!!disclaimer && (
          <Typography type="tertiary" text={disclaimer} textAlign="center" extraStyle="mt-3 text-black-1" />
        )}
        {!!extras['campaign-badge-left'] && <CornerBadge text={extras['campaign-badge-left']} />}
        {!!extras['campaign-badge-right'] && <CornerBadge text={extras['campaign-badge-right']} position="right" />}
      </View>
    </CardWrapper>
  )
}
