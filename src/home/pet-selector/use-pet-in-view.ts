import { useCallback, useEffect, useRef } from 'react'
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent, ScrollView } from 'react-native'
import { useColumnWidth } from '~/packages/ui-kit'
import { useReducedMotion } from '~/packages/ui-kit/atoms'

/** So much of the next pet is seen beside the selected one. */
const PEEK = 40

/** Moves the row as far as it takes to see the selected pet whole. */
export const usePetInView = (selectedId?: number) => {
  const row = useRef<ScrollView>(null)
  const rowWidth = useColumnWidth()
  const isReduced = useReducedMotion()
  const offset = useRef(0)
  const places = useRef(new Map<number, { x: number; width: number }>())

  const show = useCallback(
    (id: number, animated: boolean) => {
      const place = places.current.get(id)
      if (!place) return
      const { x, width } = place
      const isLeft = x < offset.current
      if (isLeft || x + width > offset.current + rowWidth)
        row.current?.scrollTo({ x: Math.max(0, isLeft ? x - PEEK : x + width + PEEK - rowWidth), animated })
    },
    [rowWidth],
  )
  useEffect(() => {
    if (selectedId) show(selectedId, !isReduced)
  }, [selectedId, show, isReduced])

  return {
    row,
    onPetLayout:
      (id: number) =>
      ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
        const isNew = !places.current.has(id)
        places.current.set(id, layout)
        if (isNew && id === selectedId) show(id, false)
      },
    onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      offset.current = nativeEvent.contentOffset.x
    },
  }
}
