import { useState, useRef } from 'react'
import {
  Animated,
  type LayoutChangeEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ScrollView,
} from 'react-native'
import { useOpenSelectAnimalBottomSheet } from '~/packages/providers'
import type { Animal } from '~/packages/service-access'
import { useReducedMotion } from '~/packages/ui-kit/atoms'

/** Ties the header that takes the place of the pet selector to the screen's scrolling. */
export const useHomePetSelector = (animals: Animal[], animal: Animal) => {
  const { openSelectAnimalBottomSheet } = useOpenSelectAnimalBottomSheet()
  const isReduced = useReducedMotion()
  const homeScrollRef = useRef<ScrollView>(null)
  const [homeScrollY] = useState(() => new Animated.Value(0))
  const [{ startY, endY }, setRange] = useState({ startY: 0, endY: 0 })

  return {
    homeScrollRef,
    homeScrollY,
    startY,
    endY,
    onPetSelectorLayout: ({ nativeEvent }: LayoutChangeEvent) => {
      const { y, height } = nativeEvent.layout
      setRange({ startY: y - height / 4, endY: y })
    },
    onHomeScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
      homeScrollY.setValue(nativeEvent.contentOffset.y),
    onStickyPetSelectorPress: () => openSelectAnimalBottomSheet({ animals, selectedAnimalId: animal.id }),
    homeScrollToTop: () => homeScrollRef.current?.scrollTo({ y: 0, animated: !isReduced }),
  }
}
