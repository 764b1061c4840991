import { useNavigation } from '@react-navigation/native'
import { useTranslation } from '~/packages/localisation'
import type { Animal } from '~/packages/service-access'
import type { ContentCard } from '../content-cards/content-card'
import { SeveralCards, SingleCard } from './cards-in-section'
import { ContentCardsSection, type SectionProps } from './content-cards-section'
import { SpecialOfferCard } from './special-offer-card'

interface Props extends SectionProps {
  cards: ContentCard[]
  animal: Animal
  enableShowAllButton: boolean
}

export const SpecialOffersCardsSection = ({ cards, animal, enableShowAllButton, isLoading, ref }: Props) => {
  const { t } = useTranslation({ keyPrefix: 'features.home.special_offers' })
  const navigation = useNavigation()
  const [first] = cards

  if (!first) return null
  return (
    <ContentCardsSection
      ref={ref}
      testID="SpecialOffersCardsSection"
      headerTestID="SpecialOffersHeader"
      title={animal.name ? t('main_header', { petName: animal.name }) : t('all_offers_title')}
      showAll={
        enableShowAllButton
          ? {
              testID: 'SpecialOffersSeeAllButton',
              text: t('show_all'),
              onPress: () => navigation.navigate('SeeAllSpecialOffersScreen'),
            }
          : undefined
      }
      isLoading={isLoading}
    >
      {cards.length === 1 ? (
        <SingleCard card={first} CardView={SpecialOfferCard} isLoading={isLoading} />
      ) : (
        <SeveralCards
          testID="SpecialOffersCarousel"
          type="special-offers"
          content="special_offers_card"
          cards={cards}
          isLoading={isLoading}
        />
      )}
    </ContentCardsSection>
  )
}
