import { useLayoutEffect, useRef } from 'react'
import { View } from 'react-native'
import { useFadeTiming, type FadeProps } from './use-fade-timing'

const FALL_PX = 25

const appearFrom = (px: number) => [{ opacity: 0, ...(px !== 0 && { translate: `0 ${px}px` }) }, { opacity: 1 }]

type FadeTiming = ReturnType<typeof useFadeTiming>

/** React takes a removed element away at once: it is put back over its old place until it has faded. */
const fadeAway = (element: HTMLElement, { outMs, outDelayMs, isFalling, isRising }: FadeTiming) => {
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
    const frames = appearFrom(isFalling || isRising ? FALL_PX : 0)
    const timing = { duration: outMs, delay: outDelayMs, direction: 'reverse' } as const
    element.animate(frames, timing).onfinish = () => element.remove()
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
  glideMs: _glideMs,
  ...props
}: FadeProps) => {
  const box = useRef<View>(null)
  const firstTiming = useRef(useFadeTiming({ inMs, outMs, delayMs, outDelayMs, isFalling, isRising }))

  useLayoutEffect(() => {
    const element = box.current as unknown as HTMLElement
    const timing = firstTiming.current
    const frames = appearFrom(timing.isFalling ? -FALL_PX : timing.isRising ? FALL_PX : 0)
    element.animate(frames, { duration: timing.inMs, delay: timing.delayMs, fill: 'backwards' })
    return () => fadeAway(element, timing)
  }, [])

  return <View ref={box} {...props} />
}
