import type { ComponentProps, RefObject } from 'react'
import { FlatList, View } from 'react-native'
import type { HealthToolKey } from '~/packages/constants'
import type { Animal } from '~/packages/service-access'
import { tw } from '~/packages/theme'
import { CardWrapper, Scroller } from '~/packages/ui-kit'
import { Advice } from './advice'
import { Recommendations } from './recommendations'
import { Result } from './result'
import type { ResultCard } from './result-card'
import { useCarouselSizes } from './use-carousel-sizes'

interface Props {
  animal: Animal
  cards: ResultCard[]
  flatListRef: RefObject<FlatList<ResultCard> | null>
  onScroll: ComponentProps<typeof FlatList>['onScroll']
  result: string
  tool: HealthToolKey
}

export const ResultCarousel = ({ animal, cards, flatListRef, onScroll, result, tool }: Props) => {
  const { CARD_WIDTH, FULL_CARD_WIDTH, SPACING_BETWEEN_CARDS } = useCarouselSizes()
  return (
    <FlatList
      ref={flatListRef}
      testID="ResultCarousel"
      horizontal
      showsHorizontalScrollIndicator={false}
      data={cards}
      keyExtractor={({ title }, position) => `${title}${position}`}
      renderItem={({ item }) => (
        <View testID="ResultCarouselCard" style={[tw`grow px-6 pb-6 pt-3`, { width: CARD_WIDTH }]}>
          <CardWrapper additionalStyles="grow">
            {item.type === 'result' && <Result card={item} result={result} tool={tool} />}
            {item.type === 'advice' && <Advice card={item} tool={tool} />}
            {item.type === 'recommendations' && <Recommendations card={item} animal={animal} tool={tool} />}
          </CardWrapper>
        </View>
      )}
      ItemSeparatorComponent={() => <View testID="ResultCarouselSeparator" style={{ width: SPACING_BETWEEN_CARDS }} />}
      getItemLayout={(_, index) => ({ length: FULL_CARD_WIDTH, offset: FULL_CARD_WIDTH * index, index })}
      renderScrollComponent={props => <Scroller {...props} />}
      snapToInterval={FULL_CARD_WIDTH}
      decelerationRate="fast"
      scrollEventThrottle={16}
      onScroll={onScroll}
      style={tw`grow`}
      contentContainerStyle={tw`grow`}
    />
  )
}
