import { colors, tw } from '~/packages/theme'
import { Icon, Touchable } from '~/packages/ui-kit/atoms'
import { AnimatedButtonWrapper } from './animated-button-wrapper'

const CallButtonTypes = {
  end: { size: 'h-16 w-16', background: 'bg-warning', icon: 'CallEndIcon', fill: colors.white[1], iconSize: 24 },
}

interface Props {
  type: keyof typeof CallButtonTypes
  accessibilityLabel: string
  onPress: () => void
  testID: string
}

export const CallButton = ({ type, accessibilityLabel, onPress, testID }: Props) => {
  const { size, background, icon, fill, iconSize } = CallButtonTypes[type]
  return (
    <AnimatedButtonWrapper totalButtons={5} animationSequencePosition={0}>
      <Touchable
        testID={testID}
        accessibilityRole="button"
        accessibilityLabel={accessibilityLabel}
        onPress={onPress}
        style={tw`items-center justify-center rounded-full ${size} ${background}`}
      >
        <Icon icon={icon} size={iconSize} fill={fill} />
      </Touchable>
    </AnimatedButtonWrapper>
  )
}
