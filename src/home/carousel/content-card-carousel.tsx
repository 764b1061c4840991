import { useCallback, useMemo } from 'react'
import { FlatList, View, type ListRenderItem } from 'react-native'
import type { Animal } from '~/packages/service-access'
import { PaginationDots, Scroller, useColumnMargin } from '~/packages/ui-kit'
import type { ContentCardFeedType } from '~/src/content-cards'
import { CustomHealthToolCard, HealthCheckCard } from '~/src/pet-health-tools'
import { SpecialOfferCard } from '../card-sections/special-offer-card'
import { VetTipCard } from '../card-sections/vet-tip-card'
import { cardOf, type CarouselItem } from './carousel-item'
import { SPACING_BETWEEN_CARDS, useCardMeasures } from './use-card-measures'
import { useCarouselScroll } from './use-carousel-scroll'

/** How the cards of each feed are drawn, alone and in a row. */
export const CONTENT_CARD_MAP = {
  'special-offers': SpecialOfferCard,
  'vet-tips': VetTipCard,
  'health-check': HealthCheckCard,
}

interface Props {
  cards: CarouselItem[]
  type: ContentCardFeedType
  /** Tells which card has come to rest. */
  onIndexChange?: (index: number) => void
  animal?: Animal
  variant?: 'dark' | 'white'
  testID?: string
}

const keyOf = (item: CarouselItem, position: number) =>
  item.type === 'custom' ? `custom-${item.tool.tool}-${position}` : `braze-${cardOf(item)?.id}-${position}`

const Separator = () => <View testID="ContentCardCarouselSeparator" style={{ width: SPACING_BETWEEN_CARDS }} />

/** A row of cards, one at a time, with its neighbours peeking in. */
export const ContentCardCarousel = ({ cards, type, onIndexChange, animal, variant, testID }: Props) => {
  const { cardWidth, fullCardWidth, centerOffset, edgeCorrectionOffset } = useCardMeasures()
  const columnMargin = useColumnMargin()
  const { list, currentIndex, ...scrolling } = useCarouselScroll({
    cardsLength: cards.length,
    onIndexChange,
    fullCardWidth,
    edgeCorrectionOffset,
  })

  const drawItem: ListRenderItem<CarouselItem> = useCallback(
    ({ item }) => {
      const card = cardOf(item)
      const CardView = CONTENT_CARD_MAP[type]
      return (
        <View style={{ width: cardWidth }}>
          {item.type === 'custom' && (
            <CustomHealthToolCard card={item.tool} animal={animal} variant={variant} animated={false} />
          )}
          {card && <CardView card={card} animated={false} />}
        </View>
      )
    },
    [animal, cardWidth, type, variant],
  )
  const placeOf = useCallback(
    (_: unknown, index: number) => ({ index, length: fullCardWidth, offset: index * fullCardWidth }),
    [fullCardWidth],
  )
  const edges = useMemo(
    () => ({ left: -edgeCorrectionOffset, right: -edgeCorrectionOffset, top: 0, bottom: 0 }),
    [edgeCorrectionOffset],
  )

  return (
    <View testID={testID}>
      <FlatList
        ref={list}
        testID="ContentCardCarousel"
        horizontal
        showsHorizontalScrollIndicator={false}
        data={cards}
        renderItem={drawItem}
        keyExtractor={keyOf}
        ItemSeparatorComponent={Separator}
        getItemLayout={placeOf}
        renderScrollComponent={props => <Scroller {...props} />}
        snapToInterval={fullCardWidth}
        decelerationRate="fast"
        scrollEventThrottle={16}
        contentInset={edges}
        // In a wide window the row runs on to its edges, where no card is cut in mid-air.
        style={{ marginHorizontal: -columnMargin }}
        contentContainerStyle={{ paddingHorizontal: columnMargin + centerOffset }}
        {...scrolling}
      />
      <PaginationDots currentIndex={currentIndex} count={cards.length} />
    </View>
  )
}
