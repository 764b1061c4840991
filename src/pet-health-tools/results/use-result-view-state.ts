import { useEffect, useRef, useState, type RefObject } from 'react'
import { Animated, Platform, type FlatList, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native'
import { handleEventTracker } from '~/packages/analytics'
import type { HealthToolKey } from '~/packages/constants'
import type { ResultCard } from './result-card'
import { useCarouselSizes } from './use-carousel-sizes'

const DOT_MS = 300

interface Shown {
  resultCards: ResultCard[]
  result: string
  tool: HealthToolKey
  flatListRef: RefObject<FlatList<ResultCard> | null>
}

/** Which card is on display. Each one that the owner goes on to is reported. */
export const useResultViewState = ({ resultCards, result, tool, flatListRef }: Shown) => {
  const { FULL_CARD_WIDTH } = useCarouselSizes()
  const [currentIndex] = useState(() => new Animated.Value(0))
  const [currentIndexState, setCurrentIndexState] = useState(0)
  const shownIndex = useRef(0)
  const reportedIndex = useRef(-1)

  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const index = Math.round(nativeEvent.contentOffset.x / FULL_CARD_WIDTH)
    if (index === shownIndex.current) return
    shownIndex.current = index
    setCurrentIndexState(index)
    const timing = { toValue: index, duration: DOT_MS, useNativeDriver: Platform.OS !== 'web' }
    Animated.timing(currentIndex, timing).start()
  }

  useEffect(() => {
    const card = resultCards[currentIndexState]
    if (card && currentIndexState > reportedIndex.current)
      handleEventTracker('health_tool_result_shown', { result_screen: card.type, result, health_tool: tool })
    reportedIndex.current = currentIndexState
  }, [currentIndexState, resultCards, result, tool])

  // A phone that is turned keeps the card in view.
  useEffect(() => {
    const offset = shownIndex.current * FULL_CARD_WIDTH
    const timer = setTimeout(() => flatListRef.current?.scrollToOffset({ offset, animated: false }))
    return () => clearTimeout(timer)
  }, [FULL_CARD_WIDTH, flatListRef])

  return { currentIndex, currentIndexState, onScroll }
}
