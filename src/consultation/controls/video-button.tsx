import { useWindowDimensions, View } from 'react-native'
import { tw } from '~/packages/theme'
import { Icon, Touchable, Typography } from '~/packages/ui-kit/atoms'
import { AnimatedButtonWrapper } from './animated-button-wrapper'
import { lookOf, type BUTTON_TYPES } from './button-looks'

interface Props {
  type: keyof typeof BUTTON_TYPES
  active?: boolean
  disabled?: boolean
  description: string
  onPress: () => void
  testID: string
  animationSequencePosition: number
}

/** Long ones reach beyond their buttons. In a window narrower than this they would leave it too. */
const LABEL = '-mx-2 mt-1 max-w-20 font-medium'
const FIVE_LONG_LABELS = 360

/** Its circle stands on one line with the larger one that ends the call: 8 above, 48 high. */
export const VideoButton = ({
  type,
  active,
  disabled = false,
  description,
  onPress,
  testID,
  animationSequencePosition,
}: Props) => {
  const isNarrow = useWindowDimensions().width < FIVE_LONG_LABELS
  const { icon, fill, background } = lookOf(type, { active: active ?? false, disabled })
  // Sound and picture are on in their usual state.
  const isOn = active === undefined ? undefined : active === (type === 'flashlight')
  return (
    <AnimatedButtonWrapper totalButtons={5} animationSequencePosition={animationSequencePosition}>
      <Touchable
        testID={testID}
        accessibilityRole="button"
        accessibilityLabel={description}
        aria-selected={isOn}
        disabled={disabled}
        onPress={onPress}
        style={tw`w-16 items-center pt-2`}
      >
        <View style={tw`h-12 w-12 items-center justify-center rounded-full ${background}`}>
          <Icon icon={icon} size={24} fill={fill} />
        </View>
        <Typography
          text={description}
          textAlign="center"
          numberOfLines={1}
          extraStyle={`${LABEL} ${isNarrow ? 'text-[11px]' : ''} ${disabled ? 'text-white-3' : 'text-white-2'}`}
        />
      </Touchable>
    </AnimatedButtonWrapper>
  )
}
