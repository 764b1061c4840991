import { useNavigation } from '@react-navigation/native'
import { useTranslation } from '~/packages/localisation'
import type { Animal } from '~/packages/service-access'
import type { ContentCard } from '../content-cards/content-card'
import { SeveralCards, SingleCard } from './cards-in-section'
import { ContentCardsSection, type SectionProps } from './content-cards-section'
import { VetTipCard } from './vet-tip-card'

interface Props extends SectionProps {
  cards: ContentCard[]
  animal: Animal
  enableShowAllButton: boolean
}

export const VetTipsContentCardsSection = ({ cards, animal, enableShowAllButton, isLoading, ref }: Props) => {
  const { t } = useTranslation({ keyPrefix: 'features.home.vet_tips' })
  const navigation = useNavigation()
  const [first] = cards

  if (!first) return null
  return (
    <ContentCardsSection
      ref={ref}
      testID="VetTipsCardsSection"
      headerTestID="VetTipsCardsHeader"
      title={animal.name ? t('vet_tips_for_pet', { petName: animal.name }) : t('vet_tips_title')}
      showAll={
        enableShowAllButton
          ? {
              testID: 'VetTipsShowAllButton',
              text: t('show_all'),
              onPress: () => navigation.navigate('SeeAllVetTipsScreen'),
            }
          : undefined
      }
      isLoading={isLoading}
    >
      {cards.length === 1 ? (
        <SingleCard card={first} CardView={VetTipCard} isLoading={isLoading} />
      ) : (
        <SeveralCards
          testID="VetTipsCarousel"
          type="vet-tips"
          content="vet_tips_card"
          cards={cards}
          isLoading={isLoading}
        />
      )}
    </ContentCardsSection>
  )
}
