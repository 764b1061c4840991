/*
 * Drives the line with the browser's own animations. Each change of `isLoading` replaces the
 * running animation, which a ref keeps between renders, by an endless run or a short completion.
 */
import { useLayoutEffect, useRef } from 'react'
import { View, type ViewProps } from 'react-native'
import { COMPLETION_MS, RUN_MS } from './timing'

/** Runs from left to right, again and again; at the end it goes on from where it stands. */
export const RunningLine = ({ isLoading, style, ...props }: ViewProps & { isLoading: boolean }) => {
  const line = useRef<View>(null)
  const running = useRef<Animation>(undefined)

  useLayoutEffect(() => {
    const element = line.current as unknown as HTMLElement
    // Read before `cancel()`, which drops the animated value: a line halfway across completes from
    // about `scaleX(0.5)`, not from the left end.
    const from = running.current && !isLoading ? getComputedStyle(element).transform : 'scaleX(0)'
    running.current?.cancel()
    running.current = element.animate(
      [{ transform: from }, { transform: 'scaleX(1)' }],
      isLoading
        ? { duration: RUN_MS, easing: 'ease-in-out', iterations: Infinity }
        : { duration: COMPLETION_MS, easing: 'ease-out', fill: 'forwards' },
    )
  }, [isLoading])

  return <View ref={line} {...props} style={[style, { transformOrigin: 'left' }]} />
}
