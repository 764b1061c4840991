import { useNavigation, useRoute } from '@react-navigation/native'
import { View } from 'react-native'
import { handleEventTracker } from '~/packages/analytics'
import { useTranslation } from '~/packages/localisation'
import { resetToHome, StackActions, useInAppBrowser, type ScreenRoute } from '~/packages/navigation'
import { tw } from '~/packages/theme'
import { BasicFramedList, ScrollableShadedWrapper } from '~/packages/ui-kit'
import { Fade, Typography } from '~/packages/ui-kit/atoms'
import { Button, ListItemDivider } from '~/packages/ui-kit/molecules'
import { onHealthToolPress, SingleHealthCheckContentCardSection } from '~/src/pet-health-tools'
import { FullScreenSpinner } from '../components/full-screen-spinner'
import { HealthToolsRecommendationListItem } from './health-tools-recommendation-list-item'
import { RecommendationListItem } from './recommendation-list-item'
import { useOpenServiceDetails } from './use-open-service-details'
import { useRecommendations } from './use-recommendations'

/** Ideas for an owner who needs no vet now. */
export const HealthyPetRecommendationsScreen = () => {
  const { t } = useTranslation({ keyPrefix: 'features.animals.healthy_pet_recommendation_screen' })
  const navigation = useNavigation()
  const { animal } = useRoute<ScreenRoute<'HealthyPetRecommendationsScreen'>>().params
  const { openLink } = useInAppBrowser()
  const openServiceDetails = useOpenServiceDetails(animal)
  const { isLoading, healthTools, services, products, hasOfferCards, hasTipCards } = useRecommendations(animal)

  if (isLoading) return <FullScreenSpinner testID="HealthyPetRecommendationScreenLoading" />

  const choose = (recommendation: string, open: () => unknown) => () => {
    handleEventTracker('healthy_pet_recommendation_click', { recommendation })
    open()
  }
  const openAll = (screen: 'SeeAllSpecialOffersScreen' | 'SeeAllVetTipsScreen') =>
    navigation.dispatch(StackActions.push(screen, { disableGoBackScreen: true }))
  const goHome = () => {
    handleEventTracker('healthy_pet_recommendation_skip')
    resetToHome()
  }

  const { food, offer, articles } = products
  const [firstTool, ...otherTools] = healthTools
  const ideas = [
    ...otherTools.map(tool => (
      <HealthToolsRecommendationListItem
        key={tool.tool}
        healthToolType={tool.tool}
        animalName={animal.name}
        onPress={() => onHealthToolPress(tool, animal.id)}
      />
    )),
    food && (
      <RecommendationListItem
        key="food"
        type="food"
        recommendation={food}
        onPress={choose('quilmar_food', () => openLink(food.url))}
      />
    ),
    (offer || hasOfferCards) && (
      <RecommendationListItem
        key="offer"
        type="offer"
        onPress={choose('special_offer', () =>
          hasOfferCards ? openAll('SeeAllSpecialOffersScreen') : openLink(offer?.url),
        )}
      />
    ),
    (articles || hasTipCards) && (
      <RecommendationListItem
        key="article"
        type="article"
        onPress={choose('articles_and_tips', () =>
          hasTipCards ? openAll('SeeAllVetTipsScreen') : openLink(articles?.url),
        )}
      />
    ),
    ...services
      .filter(({ key }) => key !== 'veterinary')
      .map(service => (
        <RecommendationListItem
          key={service.id}
          type="service"
          service={service}
          onPress={choose(service.key, () => openServiceDetails(service))}
        />
      )),
  ].filter(idea => !!idea)

  return (
    <ScrollableShadedWrapper
      edges={['bottom', 'left', 'right']}
      scrollViewProps={{ testID: 'HealthyPetRecommendationScreenContainer' }}
      footer={
        <Button
          testID="HealthyPetRecommendationScreenGoToHomeButton"
          type="tertiary"
          text={t('footer_cta')}
          onPress={goHome}
        />
      }
    >
      <View style={tw`gap-6 px-5 pb-6 pt-2`}>
        <Typography testID="animalNameText" type="h2" text={t('title')} textAlign="center" />
        {firstTool && (
          <SingleHealthCheckContentCardSection
            cards={healthTools.map(tool => ({ type: 'custom', tool }))}
            animal={animal}
            servicesNumber={services.length}
          />
        )}
        {ideas.length > 0 && (
          <Fade delayMs={500}>
            <BasicFramedList
              DividerComponent={<ListItemDivider marginLeft="l" marginRight="minor" extraStyle="my-1" />}
            >
              {ideas}
            </BasicFramedList>
          </Fade>
        )}
      </View>
    </ScrollableShadedWrapper>
  )
}
