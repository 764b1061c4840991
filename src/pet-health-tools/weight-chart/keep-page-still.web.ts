import { useEffect, useEffectEvent, type RefObject } from 'react'
import type { View } from 'react-native'

/** Else the browser scrolls with the finger that moves over the view, and takes the gesture away. */
export const useKeepPageStill = (view: RefObject<View | null>, isHeld: boolean) => {
  const keepStill = useEffectEvent((event: TouchEvent) => {
    if (isHeld && event.cancelable) event.preventDefault()
  })

  useEffect(() => {
    const element = view.current as unknown as HTMLElement
    // It has to be there before the finger is: later the browser doesn't ask any more.
    const listener = (event: TouchEvent) => keepStill(event)
    element.addEventListener('touchmove', listener, { passive: false })
    return () => element.removeEventListener('touchmove', listener)
  }, [view])
}
