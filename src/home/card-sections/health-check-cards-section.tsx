import { useNavigation } from '@react-navigation/native'
import { View } from 'react-native'
import { useTranslation } from '~/packages/localisation'
import type { Animal } from '~/packages/service-access'
import { tw } from '~/packages/theme'
import { SingleHealthCheckContentCardSection, type HomeContentCard } from '~/src/pet-health-tools'
import { SeveralCards } from './cards-in-section'
import { ContentCardsSection, type SectionProps } from './content-cards-section'

interface Props extends SectionProps {
  cards: HomeContentCard[]
  animal: Animal
  servicesNumber?: number
}

/** The health tools that the pet should use, and what the messaging service suggests. */
export const HealthCheckCardsSection = ({ cards, animal, servicesNumber = 0, isLoading, ref }: Props) => {
  const { t } = useTranslation({ keyPrefix: 'features.home.health_check' })
  const navigation = useNavigation()
  if (cards.length === 0) return null

  const toolCount = cards.filter(({ type }) => type === 'custom').length
  const findWayToAll = () => {
    if (toolCount > 1) return () => navigation.navigate('SeeAllHealthToolsScreen', { animalId: animal.id })
    if (cards.length - toolCount > 1) return () => navigation.navigate('SeeAllHealthChecksScreen')
    return undefined
  }
  const showAll = findWayToAll()

  return (
    <ContentCardsSection
      ref={ref}
      testID="HealthCheckCardsSection"
      headerTestID="HealthCheckCardsHeader"
      title={animal.name ? t('home_section_title', { petName: animal.name }) : t('all_health_checks_title')}
      showAll={
        showAll && { testID: 'HealthCheckShowAllButton', text: t('home_section_show_all_cta'), onPress: showAll }
      }
      isLoading={isLoading}
    >
      {cards.length === 1 ? (
        <View style={tw`px-5`}>
          <SingleHealthCheckContentCardSection
            cards={cards}
            animal={animal}
            isLoading={isLoading}
            servicesNumber={servicesNumber}
          />
        </View>
      ) : (
        <SeveralCards
          testID="HealthCheckCarousel"
          type="health-check"
          content="health_check_card"
          cards={cards}
          animal={animal}
          variant={servicesNumber > 1 ? 'dark' : 'white'}
          isLoading={isLoading}
        />
      )}
    </ContentCardsSection>
  )
}
