/** A new turn of the wheel begins after so long a pause. */
const WHEEL_PAUSE_MS = 200

interface Listeners {
  onPull: (distance: number) => void
  onRelease: () => void
}

/** Tells how far a list is pulled down that stands at its top already, by touch or with the wheel. */
export const watchPull = (list: HTMLElement, { onPull, onRelease }: Listeners) => {
  const watch = new AbortController()
  const listen = <Name extends keyof HTMLElementEventMap>(
    name: Name,
    listener: (event: HTMLElementEventMap[Name]) => void,
  ) => list.addEventListener(name, listener, { signal: watch.signal, passive: false })

  let start: { x: number; y: number } | undefined
  listen('touchstart', ({ touches: [touch] }) => {
    start = touch && list.scrollTop <= 0 ? { x: touch.clientX, y: touch.clientY } : undefined
  })
  listen('touchmove', event => {
    const touch = event.touches[0]
    if (!start || !touch) return
    const distance = touch.clientY - start.y
    // Whoever scrolls on, or swipes a row of cards inside the list, does not pull.
    if (distance <= 0 || Math.abs(touch.clientX - start.x) > distance) return
    if (event.cancelable) event.preventDefault()
    onPull(distance / 2)
  })
  listen('touchend', onRelease)
  listen('touchcancel', onRelease)

  let turned = 0
  let isAtTop = false
  let pause: ReturnType<typeof setTimeout> | undefined
  listen('wheel', ({ deltaY }) => {
    if (!pause) isAtTop = list.scrollTop <= 0
    clearTimeout(pause)
    pause = setTimeout(() => {
      pause = undefined
      turned = 0
      onRelease()
    }, WHEEL_PAUSE_MS)
    turned -= deltaY
    if (isAtTop && turned > 0) onPull(turned / 4)
  })

  return () => {
    clearTimeout(pause)
    watch.abort()
  }
}
