/*
 * Frames the content of one step and carries out the change to the next. When `nextStep` is set,
 * the card first renders with the leaving time that suits it, and a timer then makes that step
 * current. Fullscreen steps go into a `GrowingCard`, the others into a floating card that records
 * its frame on layout, which is where a growing card starts.
 */
import { useEffect, useRef, type PropsWithChildren } from 'react'
import { ScrollView, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { focusScreenReader } from '~/packages/platform/screen-reader'
import { tw } from '~/packages/theme'
import { COLUMN } from '~/packages/ui-kit'
import { Fade } from '~/packages/ui-kit/atoms'
import { clearNextStep, setCurrentStep } from './checkin-flow-slice'
import { GrowingCard, rememberFrame } from './growing-card'
import { stepsConfig } from './steps-config'
import type { CheckinFlow } from './use-checkin-flow'

/** The step that was asked for comes once this one knows of it, and can leave as suits the next. */
const useStepChange = ({ currentStep, nextStep }: Pick<CheckinFlow, 'currentStep' | 'nextStep'>) => {
  const dispatch = useDispatch()
  useEffect(() => {
    // Asking for the step already on display changes nothing, and `nextStep` then stays set.
    if (!nextStep || nextStep === currentStep) return
    // Even without a delay the timer fires after this render is committed, so the card has its new
    // `outMs` before it is taken away.
    const timer = setTimeout(() => {
      dispatch(setCurrentStep(nextStep))
      dispatch(clearNextStep())
    })
    // If another step is asked for before the timer fires, the earlier one is dropped and the
    // latest wins.
    return () => clearTimeout(timer)
  }, [dispatch, currentStep, nextStep])
}

type Props = PropsWithChildren<
  Pick<CheckinFlow, 'currentStep' | 'nextStep'> & {
    /** The first question comes from above, the others from the side. */
    isFalling?: boolean
    noPadding?: boolean
  }
>

/** The card of one step, or the whole window. */
export const CheckinStepWrapper = ({
  currentStep,
  nextStep,
  isFalling = false,
  noPadding = false,
  children,
}: Props) => {
  useStepChange({ currentStep, nextStep })
  const content = useRef<View>(null)
  // Runs once per mount. That is enough because `CheckinSteps` keys its cards by step, so a new
  // step mounts a new wrapper.
  useEffect(() => focusScreenReader(content.current), [])

  const isFullscreen = stepsConfig[currentStep].type === 'fullscreen'
  // A growing card begins in this card's place, so this one leaves in 0 ms instead of fading for
  // 200.
  const leavesAtOnce = !!nextStep && stepsConfig[nextStep].type === 'fullscreen'
  const body = (
    <ScrollView bounces={false} contentContainerStyle={tw`${isFullscreen ? 'grow' : ''}`}>
      <Fade inMs={700} delayMs={isFullscreen ? 300 : 100} style={tw`grow`}>
        <View ref={content} style={tw`grow gap-6 ${noPadding ? '' : 'p-6'}`}>
          {children}
        </View>
      </Fade>
    </ScrollView>
  )

  if (isFullscreen) return <GrowingCard>{body}</GrowingCard>
  return (
    <Fade
      inMs={isFalling ? 500 : 400}
      outMs={leavesAtOnce ? 0 : 200}
      isFalling={isFalling}
      isPassing={!isFalling}
      onLayout={rememberFrame}
      style={tw`${COLUMN} max-h-[90%] w-[90%] rounded-medium bg-light shadow-xl`}
    >
      {body}
    </Fade>
  )
}
