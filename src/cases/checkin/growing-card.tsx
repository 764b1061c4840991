import { useState, type PropsWithChildren } from 'react'
import { useWindowDimensions, type LayoutChangeEvent, type LayoutRectangle } from 'react-native'
import { tw } from '~/packages/theme'
import { useHasPassed } from '~/packages/ui-kit'
import { Gliding } from '~/packages/ui-kit/atoms'

let lastFrame: LayoutRectangle | undefined

/** Where the latest card stands. */
export const rememberFrame = ({ nativeEvent }: LayoutChangeEvent) => {
  lastFrame = nativeEvent.layout
}

/** Grows out of the card before it until it fills the window. */
export const GrowingCard = ({ children }: PropsWithChildren) => {
  const { width, height } = useWindowDimensions()
  const [start] = useState(lastFrame)
  const isGrown = useHasPassed(20) // it has been seen in its first place

  const { x, y, ...size } = isGrown || !start ? { x: 0, y: 0, width, height } : start
  return (
    <Gliding
      ms={350}
      style={[tw`absolute left-0 top-0 bg-light`, size, { transform: [{ translateX: x }, { translateY: y }] }]}
    >
      {children}
    </Gliding>
  )
}
