import { useLayoutEffect, useRef } from 'react'
import { View } from 'react-native'
import { useFadeTiming, type FadeProps } from './use-fade-timing'

const WAY_PX = 25

const appearFrom = (way?: string) => [{ opacity: 0, ...(way && { translate: way }) }, { opacity: 1 }]

type FadeTiming = ReturnType<typeof useFadeTiming>

const startOf = ({ isFalling, isRising, isPassing }: FadeTiming) => {
  if (isFalling) return `0 ${-WAY_PX}px`
  if (isRising) return `0 ${WAY_PX}px`
  return isPassing ? `${WAY_PX}px 0` : undefined
}

const endOf = ({ isFalling, isRising, isPassing }: FadeTiming) => {
  if (isFalling || isRising) return `0 ${WAY_PX}px`
  return isPassing ? `${-WAY_PX}px 0` : undefined
}

/** React takes a removed element away at once: it is put back over its old place until it has faded. */
const fadeAway = (element: HTMLElement, timing: FadeTiming) => {
  const { parentElement, offsetLeft, offsetTop, offsetWidth, offsetHeight } = element
  queueMicrotask(() => {
    // It was only hidden for a while, or all around it went too.
    if (element.isConnected || !parentElement?.isConnected) return
    // It is a picture only: neither the keyboard nor a test finds it.
    element.inert = true
    for (const part of [element, ...element.querySelectorAll('[data-testid]')]) part.removeAttribute('data-testid')
    Object.assign(element.style, {
      position: 'absolute',
      left: `${offsetLeft}px`,
      top: `${offsetTop}px`,
      width: `${offsetWidth}px`,
      height: `${offsetHeight}px`,
      margin: 0,
    })
    parentElement.append(element)
    const reversed = { duration: timing.outMs, delay: timing.outDelayMs, direction: 'reverse' } as const
    element.animate(appearFrom(endOf(timing)), reversed).onfinish = () => element.remove()
  })
}

/** Fades in when it comes on the screen and out when it goes. */
export const Fade = ({
  inMs,
  outMs,
  delayMs,
  outDelayMs,
  isFalling,
  isRising,
  isPassing,
  glideMs: _glideMs,
  ...props
}: FadeProps) => {
  const box = useRef<View>(null)
  const timing = useFadeTiming({ inMs, outMs, delayMs, outDelayMs, isFalling, isRising, isPassing })
  const lastTiming = useRef(timing)
  useLayoutEffect(() => {
    lastTiming.current = timing
  })

  useLayoutEffect(() => {
    const element = box.current as unknown as HTMLElement
    const { inMs: duration, delayMs: delay } = lastTiming.current
    element.animate(appearFrom(startOf(lastTiming.current)), { duration, delay, fill: 'backwards' })
    return () => fadeAway(element, lastTiming.current)
  }, [])

  return <View ref={box} {...props} />
}
