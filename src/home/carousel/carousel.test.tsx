import { act, renderHook } from '@testing-library/react'
import type { FlatList } from 'react-native'
import { measureCards } from './use-card-measures'
import { useCarouselScroll } from './use-carousel-scroll'

const measures = measureCards(390)

const scrolledTo = (x: number) =>
  ({ nativeEvent: { contentOffset: { x, y: 0 } } }) as Parameters<ReturnType<typeof useCarouselScroll>['onScroll']>[0]

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

test('the ends of a row come to the margins, and each card is told once it rests', () => {
  const onIndexChange = jest.fn()
  const scrollToOffset = jest.fn()
  const { result } = renderHook(() => useCarouselScroll({ cardsLength: 3, onIndexChange, ...measures }))
  result.current.list.current = { scrollToOffset } as unknown as FlatList
  act(() => jest.runAllTimers())
  expect(scrollToOffset).toHaveBeenLastCalledWith({ offset: 9.25, animated: false })
  scrollToOffset.mockClear()

  const rest = (x: number) => act(() => result.current.onMomentumScrollEnd(scrolledTo(x)))
  rest(10) // fell back
  rest(347.5)
  expect(scrollToOffset).not.toHaveBeenCalled()
  rest(695)
  expect(scrollToOffset).toHaveBeenLastCalledWith({ offset: 685.75, animated: true })
  rest(685.75)
  rest(0)
  expect(scrollToOffset).toHaveBeenLastCalledWith({ offset: 9.25, animated: true })
  expect(onIndexChange.mock.calls).toEqual([[1], [2], [0]])
})
