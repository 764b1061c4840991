import { useNavigation } from '@react-navigation/native'
import type { Animal } from '~/packages/service-access'
import type { ContentCard, ContentCardFeedType } from '~/src/content-cards'
import { SeveralCards, SingleCard } from './cards-in-section'
import { ContentCardsSection, type SectionProps } from './content-cards-section'

export interface FeedSectionProps extends SectionProps {
  cards: ContentCard[]
  animal: Animal
  enableShowAllButton: boolean
}

interface Feed {
  type: ContentCardFeedType
  title: string
  showAllText: string
  allCardsScreen: 'SeeAllSpecialOffersScreen' | 'SeeAllVetTipsScreen'
  /** How analytics names the cards. */
  content: string
  testIDs: Record<'section' | 'header' | 'showAll' | 'carousel', string>
}

/** What the messaging service has of one kind for a pet. */
export const FeedSection = ({ cards, enableShowAllButton, isLoading, ref, ...feed }: FeedSectionProps & Feed) => {
  const navigation = useNavigation()
  const { type, title, showAllText, allCardsScreen, content, testIDs } = feed
  const [first] = cards
  if (!first) return null

  const showAll = { testID: testIDs.showAll, text: showAllText, onPress: () => navigation.navigate(allCardsScreen) }
  return (
    <ContentCardsSection
      ref={ref}
      testID={testIDs.section}
      headerTestID={testIDs.header}
      title={title}
      showAll={enableShowAllButton ? showAll : undefined}
      isLoading={isLoading}
    >
      {cards.length === 1 ? (
        <SingleCard card={first} type={type} isLoading={isLoading} />
      ) : (
        <SeveralCards testID={testIDs.carousel} type={type} content={content} cards={cards} isLoading={isLoading} />
      )}
    </ContentCardsSection>
  )
}
