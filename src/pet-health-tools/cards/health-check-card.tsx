/*
 * Maps a content card onto a PictureCard and leaves the press to useCardPress. The button shows
 * the card's domain, or a default text when that is empty or missing; animated and index are
 * handed through.
 */
import { useTranslation } from '~/packages/localisation'
import { PictureCard } from '~/packages/ui-kit'
import { useCardPress, type ContentCard } from '~/src/content-cards'

interface Props {
  card: ContentCard
  animated?: boolean
  index?: number
}

/** A health check that the customer-messaging service suggests. */
export const HealthCheckCard = ({ card, ...place }: Props) => {
  const { t } = useTranslation()
  return (
    <PictureCard
      testID="HealthCheckCard"
      image={card.image}
      title={card.title}
      text={card.cardDescription}
      button={card.domain || t('features.home.health_check.card_default_cta')}
      onPress={useCardPress(card, 'health_check_card')}
      {...place}
    />
  )
}
