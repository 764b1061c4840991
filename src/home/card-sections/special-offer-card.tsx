import { View } from 'react-native'
import { useTranslation } from '~/packages/localisation'
import { featureConfigurations, tw } from '~/packages/theme'
import { CARD_CORNERS, CardWrapper } from '~/packages/ui-kit'
import { Image, Typography } from '~/packages/ui-kit/atoms'
import { Button } from '~/packages/ui-kit/molecules'
import { useCardPress, type ContentCard } from '~/src/content-cards'
import { CornerBadge } from './corner-badge'

interface Props {
  card: ContentCard
  /** The card fades in when it comes. */
  animated?: boolean
  /** The place in a list. */
  index?: number
}

/** A badge may hide a corner of the large picture, but neither the small one nor a word. */
const BELOW_BADGE = 'mt-[64px]'

const isBordered = featureConfigurations.brazeCardHighlight === 'border'

export const SpecialOfferCard = ({ card, animated = true, index = 0 }: Props) => {
  const { t } = useTranslation()
  const { title, cardDescription, image, url, domain, extras = {} } = card
  const press = useCardPress(card, 'special_offer_card')

  const imageAlign = extras['image-align'] ?? 'left'
  const disclaimer = extras['disclaimer-text']
  const leftBadge = extras['campaign-badge-left']
  const rightBadge = extras['campaign-badge-right']
  const pictureAt = (side: 'left' | 'right', measures: string) =>
    !!image &&
    imageAlign === side && (
      <Image testID="SpecialOfferCardImage" source={{ uri: image }} size="m" containerStyle={measures} />
    )
  const largePicture = pictureAt('left', 'h-[130px] w-[130px]')
  const smallPicture = pictureAt('right', `h-16 w-16 ${rightBadge ? BELOW_BADGE : ''}`)
  const isTitleCovered = (leftBadge && !largePicture) || (rightBadge && !smallPicture)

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
        <View style={tw`flex-row flex-wrap gap-4`}>
          {largePicture}
          {/* Large letters go below the picture rather than break a word. */}
          <View style={[tw`max-w-full flex-1 gap-3 ${isTitleCovered ? BELOW_BADGE : ''}`, { minWidth: 'auto' }]}>
            <Typography type="h3" text={title} />
            <Typography text={cardDescription} extraStyle="text-black-1" />
          </View>
          {smallPicture}
        </View>
        {!!url && (
          <View style={tw`mt-auto pt-3`}>
            <Button text={domain || t('features.home.special_offers.shop_now')} onPress={press} />
          </View>
        )}
        {!!disclaimer && (
          <Typography type="tertiary" text={disclaimer} textAlign="center" extraStyle="mt-3 text-black-1" />
        )}
        {!!leftBadge && <CornerBadge text={leftBadge} />}
        {!!rightBadge && <CornerBadge text={rightBadge} position="right" />}
      </View>
    </CardWrapper>
  )
}
