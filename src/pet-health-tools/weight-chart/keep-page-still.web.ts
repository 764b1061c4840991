import { useEffect, useLayoutEffect, useRef, type RefObject } from 'react'
import type { View } from 'react-native'

/** Else the browser scrolls with the finger that moves over the view, and takes the gesture away. */
export const useKeepPageStill = (view: RefObject<View | null>, isHeld: boolean) => {
  const isHeldNow = useRef(isHeld)
  useLayoutEffect(() => {
    isHeldNow.current = isHeld
  })

  useEffect(() => {
    const element = view.current as unknown as HTMLElement
    const keepStill = (event: TouchEvent) => {
      if (isHeldNow.current && event.cancelable) event.preventDefault()
    }
    // It has to be there before the finger is: later the browser doesn't ask any more.
    element.addEventListener('touchmove', keepStill, { passive: false })
    return () => element.removeEventListener('touchmove', keepStill)
  }, [view])
}
