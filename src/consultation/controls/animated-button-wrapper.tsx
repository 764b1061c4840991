import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { Fade } from '~/packages/ui-kit/atoms'

interface Props {
  /** 0 comes first and leaves last. */
  animationSequencePosition: number
  totalButtons: number
  style?: StyleProp<ViewStyle>
  children: ReactNode
}

const ALL_MS = 100

/** The buttons of a row come and go one after the other. */
export const AnimatedButtonWrapper = ({ animationSequencePosition, totalButtons, style, children }: Props) => {
  const stepMs = Math.trunc(ALL_MS / totalButtons)
  return (
    <Fade
      isRising
      inMs={100}
      outMs={100}
      delayMs={animationSequencePosition * stepMs}
      outDelayMs={(totalButtons - 1 - animationSequencePosition) * stepMs}
      style={style}
    >
      {children}
    </Fade>
  )
}
