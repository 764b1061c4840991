import { View, type ViewStyle } from 'react-native'
import { colors, tw } from '~/packages/theme'
import type { ToggleProps } from './toggle'

const moving = { transitionProperty: 'transform, background-color', transitionDuration: '150ms' } as ViewStyle

/** Drawn, since the row around it takes the presses: a second control inside it would confuse keyboard and screen reader. */
export const Toggle = ({ value, activeColor, disabled, testID }: ToggleProps) => (
  <View
    testID={testID}
    style={[
      tw`h-[31px] w-[51px] rounded-full p-0.5`,
      moving,
      { backgroundColor: value ? activeColor : colors.black[4] },
    ]}
  >
    <View
      style={[
        tw`h-[27px] w-[27px] rounded-full bg-main shadow-md`,
        moving,
        { opacity: disabled ? 0.6 : 1, transform: [{ translateX: value ? 20 : 0 }] },
      ]}
    />
  </View>
)
