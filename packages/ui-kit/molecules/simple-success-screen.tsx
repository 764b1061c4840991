import { useEffect, useEffectEvent } from 'react'
import { View } from 'react-native'
import { colors, tw } from '~/packages/theme'
import { Fade, Icon, LoadingSpinner, Typography } from '../atoms'
import { COLUMN } from '../column'

interface Props {
  /** The work is done. */
  isReady?: boolean
  successMessage?: string
  loadingMessage?: string
  /** Called once the success has been seen. */
  onComplete?: () => void
  /** How long the success is seen, in milliseconds. */
  delay?: number
  testID?: string
}

const APPEAR_MS = 400

/** A whole screen that waits for some work and then says that it is done. */
export const SimpleSuccessScreen = ({
  isReady = false,
  successMessage,
  loadingMessage,
  onComplete,
  delay = 2000,
  testID = 'SimpleSuccessScreen',
}: Props) => {
  const complete = useEffectEvent(() => onComplete?.())
  useEffect(() => {
    if (!isReady) return
    const timer = setTimeout(() => complete(), delay)
    return () => clearTimeout(timer)
  }, [isReady, delay])

  if (!isReady)
    return (
      <View testID={`${testID}Loading`} style={tw`flex-1 items-center justify-center bg-main`}>
        <LoadingSpinner size={56} fill={colors.accent} />
        <Typography
          type="body"
          text={loadingMessage || 'Loading...'}
          textAlign="center"
          extraStyle="mt-4 text-black-2"
          testID={`${testID}LoadingText`}
        />
      </View>
    )
  return (
    <View testID={testID} style={tw`flex-1 items-center justify-center bg-main`}>
      <Fade testID={`${testID}Container`} inMs={APPEAR_MS} style={tw`${COLUMN} items-center px-5`} role="alert">
        <Fade testID={`${testID}IconContainer`} inMs={APPEAR_MS} delayMs={200}>
          <Icon icon="SuccessIcon" size={80} testID={`${testID}Icon`} />
        </Fade>
        <Fade inMs={APPEAR_MS} delayMs={600}>
          <Typography
            type="body"
            text={successMessage}
            textAlign="center"
            extraStyle="mt-4 text-black-1"
            testID={`${testID}Message`}
          />
        </Fade>
      </Fade>
    </View>
  )
}
