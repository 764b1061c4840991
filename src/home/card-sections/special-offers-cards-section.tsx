import { useTranslation } from '~/packages/localisation'
import { FeedSection, type FeedSectionProps } from './feed-section'

export const SpecialOffersCardsSection = (props: FeedSectionProps) => {
  const { t } = useTranslation({ keyPrefix: 'features.home.special_offers' })
  const petName = props.animal.name
  return (
    <FeedSection
      {...props}
      type="special-offers"
      content="special_offers_card"
      title={petName ? t('main_header', { petName }) : t('all_offers_title')}
      showAllText={t('show_all')}
      allCardsScreen="SeeAllSpecialOffersScreen"
      testIDs={{
        section: 'SpecialOffersCardsSection',
        header: 'SpecialOffersHeader',
        showAll: 'SpecialOffersSeeAllButton',
        carousel: 'SpecialOffersCarousel',
      }}
    />
  )
}
