import { useMemo, useState } from 'react'
import { Platform } from 'react-native'
import { Gesture } from 'react-native-gesture-handler'
import type { PlacedPoint } from './lay-out-graph'
import { nearestPoint } from './nearest-point'

/** A finger that moves sooner turns the page. */
const REST_MS = 150

/** The point that the owner reads: under the finger, or reached by arrow keys or the screen reader's swipes. */
export const useChosenPoint = (points: PlacedPoint[], onActiveChange: (isActive: boolean) => void) => {
  const [index, setIndex] = useState<number>()
  // After a weighing the list may be another one.
  const chosen = index === undefined ? undefined : points[index]

  const gesture = useMemo(() => {
    const choose = (next?: number) => {
      setIndex(next)
      onActiveChange(next !== undefined)
    }
    return Gesture.Pan()
      .runOnJS(true)
      .activateAfterLongPress(REST_MS)
      .onStart(finger => choose(nearestPoint(finger, points)))
      .onUpdate(finger => setIndex(nearestPoint(finger, points)))
      .onFinalize(() => choose())
  }, [points, onActiveChange])

  const step = (by: 1 | -1) => {
    const last = points.length - 1
    setIndex(Math.max(0, Math.min((index ?? last) + (index === undefined ? 0 : by), last)))
    onActiveChange(true)
  }
  const leave = () => {
    setIndex(undefined)
    onActiveChange(false)
  }

  return {
    chosen,
    gesture,
    controls: {
      accessibilityActions: [{ name: 'increment' }, { name: 'decrement' }],
      onAccessibilityAction: ({ nativeEvent }: { nativeEvent: { actionName: string } }) =>
        step(nativeEvent.actionName === 'increment' ? 1 : -1),
      onBlur: leave,
      ...(Platform.OS === 'web' && {
        tabIndex: 0 as const,
        onKeyDown: (event: KeyboardEvent) => {
          if (event.key !== 'ArrowRight' && event.key !== 'ArrowLeft') return
          event.preventDefault() // the page would turn
          step(event.key === 'ArrowRight' ? 1 : -1)
        },
      }),
    },
  }
}
