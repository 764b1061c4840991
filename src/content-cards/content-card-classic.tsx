/*
 * Lays out a classic card from data and an image that the caller has already fetched. Picture
 * picks between the image, the icon and nothing, while the text part adapts its colours to the
 * card's background. Fields other than id and title may be missing, and their parts are then left
 * out.
 */
import { Image, View } from 'react-native'
import { tw } from '~/packages/theme'
import { Icon, iconExists, Typography } from '~/packages/ui-kit/atoms'
import type { ContentCard } from './content-card'
import type { FetchedImage } from './use-fetch-image'

const styles = {
  classic_card_default_title: 'text-base font-semi-bold',
  classic_card_default_body: 'text-sm font-regular',
  classic_card_default_background: 'bg-green-supporting',
}

/** What the classic layout shows. Cards that no messaging service sent have no more than that. */
export type ClassicCard = Pick<ContentCard, 'id' | 'title'> & Partial<ContentCard>

interface Props {
  card: ClassicCard
  image: FetchedImage
}

const Picture = ({ card: { icon, extras }, image }: Props) => {
  // Any result but success, loading included, falls back to the icon, or to nothing if the icon's
  // name is unknown.
  if (image.result !== 'Success')
    return iconExists(icon) ? (
      <View style={tw`ml-4 justify-center`}>
        <Icon icon={icon} size={40} />
      </View>
    ) : null
  const source = { uri: image.imageUriBase64 }
  // A full picture has a fixed height and takes its width from its own ratio, up to half of the
  // row: at a ratio of 2 it is twice as wide as high. Others fit into a small square.
  return extras?.['card-override'] === 'full' ? (
    <Image
      source={source}
      resizeMode="contain"
      style={[tw`my-3 ml-4 h-16 max-w-[50%]`, { aspectRatio: image.aspectRatio }]}
    />
  ) : (
    <Image source={source} resizeMode="contain" style={tw`ml-4 h-10 w-10 self-center`} />
  )
}

/** A picture or an icon at the left, title, text and the words of the link beside it. */
export const ContentCardClassic = ({ card, image }: Props) => {
  // The empty defaults keep the word "undefined" out of the class strings below.
  const { id, title, cardDescription, domain, twBackgroundColor, twTitleColor = '', twBodyColor = '' } = card
  const isOnUsualGround = twBackgroundColor === styles.classic_card_default_background
  return (
    <View testID={`content-card-classic-${id}`} style={tw`flex-row`}>
      <Picture card={card} image={image} />
      <View style={tw`min-w-0 flex-1 px-4 py-3`}>
        <Typography text={title} extraStyle={`${styles.classic_card_default_title} ${twTitleColor}`} />
        {!!cardDescription && (
          <Typography text={cardDescription} extraStyle={`${styles.classic_card_default_body} ${twBodyColor}`} />
        )}
        {!!domain && (
          // A link's blue can't be read on every colour.
          <View style={!!twBackgroundColor && !isOnUsualGround && tw`mt-2 self-start rounded-small bg-light px-2 py-1`}>
            <Typography
              text={domain}
              extraStyle={`${styles.classic_card_default_body} ${isOnUsualGround ? twTitleColor : 'text-label-link'}`}
            />
          </View>
        )}
      </View>
    </View>
  )
}
