import { useCallback, useEffect, useLayoutEffect, useRef, useState } from 'react'
import { Animated, Platform, type FlatList, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native'
import { useReducedMotion } from '~/packages/ui-kit/atoms'
import type { CardMeasures } from './use-card-measures'

const DOT_MS = 300

/** So near to its place a card counts as being there. */
const TOLERANCE = 2

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>

interface Scrolled extends Pick<CardMeasures, 'fullCardWidth' | 'edgeCorrectionOffset'> {
  cardsLength: number
  onIndexChange?: (index: number) => void
}

/** Follows a row of cards, and lets its ends rest at the margins also where the platform would not. */
export const useCarouselScroll = ({ cardsLength, onIndexChange, fullCardWidth, edgeCorrectionOffset }: Scrolled) => {
  const list = useRef<FlatList>(null)
  const isReduced = useReducedMotion()
  const [currentIndex] = useState(() => new Animated.Value(0))
  const index = useRef(0)
  const reportedIndex = useRef(0)
  const report = useRef(onIndexChange)
  useLayoutEffect(() => {
    report.current = onIndexChange
  })

  useEffect(() => {
    const offset = index.current * fullCardWidth || edgeCorrectionOffset
    const timer = setTimeout(() => list.current?.scrollToOffset({ offset, animated: false }))
    return () => clearTimeout(timer)
  }, [fullCardWidth, edgeCorrectionOffset])

  const follow = useCallback(
    (offset: number) => {
      const reached = Math.round(offset / fullCardWidth)
      if (reached === index.current) return
      index.current = reached
      const timing = { toValue: reached, duration: isReduced ? 0 : DOT_MS, useNativeDriver: Platform.OS !== 'web' }
      Animated.timing(currentIndex, timing).start()
    },
    [currentIndex, fullCardWidth, isReduced],
  )

  const onScroll = useCallback(({ nativeEvent }: ScrollEvent) => follow(nativeEvent.contentOffset.x), [follow])

  const onMomentumScrollEnd = useCallback(
    ({ nativeEvent }: ScrollEvent) => {
      const { x } = nativeEvent.contentOffset
      follow(x)
      const reached = index.current
      if (reached !== reportedIndex.current) {
        reportedIndex.current = reached
        report.current?.(reached)
      }
      const last = cardsLength - 1
      const ends: Record<number, number> = {
        [last]: last * fullCardWidth - edgeCorrectionOffset,
        0: edgeCorrectionOffset,
      }
      const offset = ends[reached]
      if (offset !== undefined && Math.abs(x - offset) > TOLERANCE)
        list.current?.scrollToOffset({ offset, animated: !isReduced })
    },
    [cardsLength, edgeCorrectionOffset, follow, fullCardWidth, isReduced],
  )

  return { list, onScroll, onMomentumScrollEnd, currentIndex }
}
