import { useEffect, useState } from 'react'
import { View } from 'react-native'
import { tw } from '~/packages/theme'
import { Fade, Gliding, Turning } from '~/packages/ui-kit/atoms'

const TURN_MS = 1000

const arc = 'absolute inset-0 rounded-full border-4 border-accent border-b-[rgba(255,255,255,0.01)]'

/** Three quarters of a ring, turning round a pet that loads. In the end a second arc closes the ring. */
export const PetLoadingSpinner = ({ visible }: { visible: boolean }) => {
  const [isClosing, setIsClosing] = useState(false)
  const [wasVisible, setWasVisible] = useState(visible)
  if (visible !== wasVisible) {
    setWasVisible(visible)
    setIsClosing(!visible)
  }
  useEffect(() => {
    if (!isClosing) return
    const timer = setTimeout(() => setIsClosing(false), TURN_MS)
    return () => clearTimeout(timer)
  }, [isClosing])

  if (!visible && !isClosing) return null
  return (
    <Fade style={tw`absolute inset-0`} pointerEvents="none">
      <Turning style={tw`absolute inset-0`}>
        <View testID="PetLoadingSpinner" style={tw`${arc}`} />
        <Gliding
          testID="PetLoadingFiller"
          ms={TURN_MS}
          style={[tw`${arc}`, { transform: [{ rotate: visible ? '0deg' : '180deg' }] }]}
        />
      </Turning>
    </Fade>
  )
}
