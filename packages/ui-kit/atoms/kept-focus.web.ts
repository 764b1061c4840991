import { useLayoutEffect, useRef } from 'react'

/** A button that is locked while it works loses the focus, and gets it back. The returned function notes who presses. */
export const useKeptFocus = (isLocked?: boolean | null) => {
  const pressed = useRef<Element>(null)

  useLayoutEffect(() => {
    if (isLocked) return
    if (document.activeElement === document.body)
      (pressed.current as HTMLElement | null)?.focus({ preventScroll: true })
    pressed.current = null
  }, [isLocked])

  return () => {
    pressed.current = document.activeElement
  }
}
