/*
 * Turns the current step into what the owner sees. `CheckinSteps` looks the step up in
 * `stepsConfig`, fills the names and the date into its texts and picks a layout: a full window
 * with recommendations, or a card with a rating or buttons. Both layouts hand the rest of the flow
 * to `CheckinStepWrapper`, which needs `currentStep` and `nextStep` to move on.
 */
import type { PropsWithChildren, ReactNode } from 'react'
import { View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { formatToStringDate, useTranslation } from '~/packages/localisation'
import { colors, tw } from '~/packages/theme'
import { COLUMN, StepIntro } from '~/packages/ui-kit'
import { Fade, Icon } from '~/packages/ui-kit/atoms'
import { CheckinCSAT } from './checkin-csat'
import { CheckinStepWrapper } from './checkin-step-wrapper'
import { RecommendedActions } from './recommended-actions'
import { StepActions } from './step-actions'
import { AnimatedIconWrapper, QuilmarIcon } from './step-icons'
import { stepsConfig } from './steps-config'
import type { CheckinFlow } from './use-checkin-flow'

type StepProps = CheckinFlow & { title: string; subtitle: string }

const CheckinStepWithTitle = ({
  title,
  subtitle,
  icon,
  isFalling,
  children,
  ...flow
}: PropsWithChildren<StepProps & { icon?: ReactNode; isFalling?: boolean }>) => (
  <CheckinStepWrapper {...flow} isFalling={isFalling}>
    <View style={tw`gap-4`}>
      {icon}
      <StepIntro title={title} text={subtitle} />
    </View>
    {children}
  </CheckinStepWrapper>
)

/**
 * Takes no padding from the wrapper, so that the header band can reach the edges of the window;
 * header and content bring their own.
 */
const FullscreenStep = ({
  title,
  subtitle,
  icon,
  children,
  ...flow
}: PropsWithChildren<StepProps & { icon?: ReactNode }>) => {
  const { t } = useTranslation()
  // The window runs beneath the status bar, so the header starts 5 below the inset: an inset of 47
  // gives a padding of 52.
  const { top } = useSafeAreaInsets()
  // The coloured band and its border set the header off from a list; with nothing recommended, the
  // header stays plain.
  const hasMore = flow.furtherRecommendations.length > 0
  return (
    <CheckinStepWrapper {...flow} noPadding>
      <View style={[tw`pb-8 ${hasMore ? 'border-b border-black-5 bg-main' : ''}`, { paddingTop: top + 5 }]}>
        <View style={tw`${COLUMN} px-6`}>
          <View style={tw`-mr-[9px] items-end`}>
            <Icon
              icon="CancelIcon"
              size={24}
              fill={colors.icon.default}
              accessibilityLabel={t('global.close')}
              handlePress={() => void flow.closeWithAnimation()}
              testID="CheckinCloseIcon"
            />
          </View>
          <View style={tw`gap-4`}>
            {icon}
            <Fade delayMs={350} isRising>
              <StepIntro title={title} text={subtitle} />
            </Fade>
          </View>
        </View>
      </View>
      {children}
    </CheckinStepWrapper>
  )
}

/** The current step of a check-in. */
export const CheckinSteps = (flow: CheckinFlow) => {
  const { t } = useTranslation()
  const { currentStep, data } = flow
  const { type, titleKey, subtitleKey, icon } = stepsConfig[currentStep]
  // A step without a title draws nothing, just like a hidden one, and no wrapper is mounted to
  // move on to a next step.
  if (type === 'hidden' || !titleKey) return null

  // Missing values become empty strings, which covers a render before the record is in the store.
  const values = {
    animalName: data?.animalName ?? '',
    vetName: data?.veterinaryDisplayName ?? '',
    bookingDatetime: data?.bookingDatetime
      ? formatToStringDate(data.bookingDatetime, undefined, undefined, false, 'short')
      : '',
  }
  const subtitle = subtitleKey ? t(subtitleKey, values) : ''
  const texts = { title: t(titleKey, values), subtitle: subtitle.replace(/ *\u2028/, '\n') } // browsers know no other line end

  if (type === 'fullscreen')
    return (
      <FullscreenStep key={currentStep} {...flow} {...texts} icon={icon && <AnimatedIconWrapper {...icon} />}>
        <RecommendedActions {...flow} />
      </FullscreenStep>
    )
  // These two steps fall in from above and carry the icon; other cards pass in from the side.
  const isFirst = currentStep === 'initial_check' || currentStep === 'initial_clinic_check'
  // The key makes a new step a new component, so that its entrance and the screen reader focus
  // happen again.
  return (
    <CheckinStepWithTitle key={currentStep} {...flow} {...texts} isFalling={isFirst} icon={isFirst && <QuilmarIcon />}>
      {currentStep.startsWith('csat') ? <CheckinCSAT {...flow} /> : <StepActions />}
    </CheckinStepWithTitle>
  )
}
