import { useTranslation } from '~/packages/localisation'
import { FeedSection, type FeedSectionProps } from './feed-section'

export const VetTipsContentCardsSection = (props: FeedSectionProps) => {
  const { t } = useTranslation({ keyPrefix: 'features.home.vet_tips' })
  const petName = props.animal.name
  return (
    <FeedSection
      {...props}
      type="vet-tips"
      content="vet_tips_card"
      title={petName ? t('vet_tips_for_pet', { petName }) : t('vet_tips_title')}
      showAllText={t('show_all')}
      allCardsScreen="SeeAllVetTipsScreen"
      testIDs={{
        section: 'VetTipsCardsSection',
        header: 'VetTipsCardsHeader',
        showAll: 'VetTipsShowAllButton',
        carousel: 'VetTipsCarousel',
      }}
    />
  )
}
