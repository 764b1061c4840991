/*
 * Lists steps as rows, each with a round badge that holds its number, counted from 1, beside its
 * text.
 */
import { View } from 'react-native'
import { tw } from '~/packages/theme'
import { Typography } from '~/packages/ui-kit/atoms'

interface Props {
  steps: string[]
  /** Size and colour of the round badges. */
  badge: string
  /** The numbers stand on a dark ground. */
  isInverted?: boolean
  testID?: string
}

/**
 * The number ignores the user's larger font setting, so it can't outgrow its badge. Rows are keyed
 * by position, so equal texts don't clash.
 */
export const NumberedSteps = ({ steps, badge, isInverted = false, testID }: Props) => (
  <View testID={testID} style={tw`gap-4`}>
    {steps.map((step, index) => (
      <View key={index} style={tw`flex-row items-center gap-3`}>
        <View style={tw`items-center justify-center rounded-full ${badge}`}>
          <Typography type="primary" text={String(index + 1)} inverted={isInverted} maxFontSizeMultiplier={1} />
        </View>
        <Typography text={step} extraStyle="shrink text-body text-black-1" />
      </View>
    ))}
  </View>
)
