import { openOutside } from '~/packages/platform/links'
import { CardWrapper } from '~/packages/ui-kit'
import { ContentCardClassic, type ClassicCard } from './content-card-classic'
import { useFetchImage } from './use-fetch-image'

interface Props {
  card: ClassicCard
  /** The card fades in when it comes. */
  animated?: boolean
}

/** A card that leads out of the application, to a pharmacy for instance. */
export const ContentCardPrescription = ({ card, animated = true }: Props) => {
  const image = useFetchImage(card.image)
  const { url } = card

  if (image.result === 'Loading') return null
  return (
    <CardWrapper
      testID="ContentCardPrescription"
      animated={animated}
      entering={{ durationMs: 500 }}
      backgroundColorOverride={card.twBackgroundColor}
      onPress={url ? () => void openOutside(url) : undefined}
    >
      <ContentCardClassic card={card} image={image} />
    </CardWrapper>
  )
}
