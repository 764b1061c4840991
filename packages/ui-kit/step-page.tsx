import type { ComponentProps, ReactNode } from 'react'
import { ScrollView, View } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'
import { tw } from '~/packages/theme'
import { BottomActionsWrapper } from './bottom-actions-wrapper'
import { StepIntro } from './step-intro'

type Buttons = Pick<ComponentProps<typeof BottomActionsWrapper>, 'buttonProps' | 'secondButtonProps'>

interface Props extends Buttons, ComponentProps<typeof StepIntro> {
  testID?: string
  scrollerTestID?: string
  /** In the middle of the window, where there is only to read. Else at the top, where a keyboard leaves it in sight. */
  isCentred?: boolean
  /** Without one the page itself keeps clear of the status bar. */
  hasHeader?: boolean
  /** A background class of the theme. */
  backgroundColor?: string
  /** What is asked for or told, below the heading. */
  children?: ReactNode
}

/** A page with one purpose: its heading, what belongs to it, and the buttons at the thumb. */
export const StepPage = ({
  testID,
  scrollerTestID,
  isCentred = false,
  hasHeader = true,
  backgroundColor = 'bg-main',
  buttonProps,
  secondButtonProps,
  children,
  ...intro
}: Props) => (
  <SafeAreaView
    testID={testID}
    edges={hasHeader ? ['bottom', 'left', 'right'] : undefined}
    style={tw.style('flex-1', backgroundColor)}
  >
    <BottomActionsWrapper buttonProps={buttonProps} secondButtonProps={secondButtonProps}>
      <ScrollView
        testID={scrollerTestID}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={tw`px-6 pb-6 pt-2 ${isCentred ? 'grow justify-center' : ''}`}
      >
        <StepIntro {...intro} />
        {!!children && <View style={tw`mt-6`}>{children}</View>}
      </ScrollView>
    </BottomActionsWrapper>
  </SafeAreaView>
)
