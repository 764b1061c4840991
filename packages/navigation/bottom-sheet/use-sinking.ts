import { useState } from 'react'
import { useAnimatedReaction, useSharedValue } from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'

/** Tells whether the sheet is on its way out. One that is caught and pulled up again stays, which the library doesn't report. */
export const useSinking = () => {
  const [isSinking, setIsSinking] = useState(false)
  const height = useSharedValue(-1)

  useAnimatedReaction(
    () => height.get(),
    (now, before) => {
      if (isSinking && before !== null && now > before) scheduleOnRN(setIsSinking, false)
    },
    [isSinking],
  )

  return {
    isSinking,
    motion: { animatedIndex: height, onAnimate: (_from: number, to: number) => setIsSinking(to === -1) },
  }
}
