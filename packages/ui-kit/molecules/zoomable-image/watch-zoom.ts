const LARGEST = 6
const DOUBLE_TAP = 3
const KEY_STEP = 1.5

interface Point {
  x: number
  y: number
}

const distance = ([a, b]: [Touch, Touch]) => Math.hypot(a.clientX - b.clientX, a.clientY - b.clientY)
const middle = ([a, b]: [Touch, Touch]) => ({ x: (a.clientX + b.clientX) / 2, y: (a.clientY + b.clientY) / 2 })
const pair = ({ touches: [a, b] }: TouchEvent) => a && b && ([a, b] as [Touch, Touch])

/**
 * Enlarges what `box` holds, by two fingers, a double press, the wheel with Ctrl (so trackpads pinch) and the keys + and
 * -. What doesn't fit any more is scrolled, so fingers, wheel and arrow keys move it as they move everything else.
 */
export const watchZoom = (box: HTMLElement) => {
  const content = box.firstElementChild as HTMLElement
  const watch = new AbortController()
  const listen = <Name extends keyof HTMLElementEventMap>(
    name: Name,
    listener: (event: HTMLElementEventMap[Name]) => void,
  ) => box.addEventListener(name, listener, { signal: watch.signal, passive: false })

  let scale = 1
  /** The point under the fingers stays there. */
  const zoomTo = (wanted: number, { x, y }: Point) => {
    const { left, top } = box.getBoundingClientRect()
    const next = Math.min(LARGEST, Math.max(1, wanted))
    const factor = next / scale
    const place = {
      left: (box.scrollLeft + x - left) * factor - x + left,
      top: (box.scrollTop + y - top) * factor - y + top,
    }
    scale = next
    content.style.transform = `scale(${scale})`
    box.scrollTo(place)
  }

  let spread = 0
  listen('touchstart', event => {
    const fingers = pair(event)
    if (fingers) spread = distance(fingers)
  })
  listen('touchmove', event => {
    const fingers = pair(event)
    if (!fingers) return
    event.preventDefault()
    const next = distance(fingers)
    zoomTo((scale * next) / spread, middle(fingers))
    spread = next
  })
  listen('dblclick', ({ clientX: x, clientY: y }) => zoomTo(scale > 1 ? 1 : DOUBLE_TAP, { x, y }))
  listen('wheel', event => {
    if (!event.ctrlKey) return
    event.preventDefault()
    zoomTo(scale * Math.exp(-event.deltaY / 100), { x: event.clientX, y: event.clientY })
  })
  listen('keydown', ({ key }) => {
    const { left, top, width, height } = box.getBoundingClientRect()
    const centre = { x: left + width / 2, y: top + height / 2 }
    if (key === '+' || key === '=') zoomTo(scale * KEY_STEP, centre)
    if (key === '-') zoomTo(scale / KEY_STEP, centre)
  })

  return () => watch.abort()
}
