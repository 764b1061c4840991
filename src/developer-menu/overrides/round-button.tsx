/*
 * Draws a round button that shows only an icon, so the label reaches the user through
 * accessibility alone. The padding widens the touch area, and the equal negative margin keeps the
 * layout unchanged.
 */
import { View } from 'react-native'
import { colors, tw } from '~/packages/theme'
import { Icon, Touchable } from '~/packages/ui-kit/atoms'

interface Props {
  icon: 'CancelIcon' | 'CheckMarkIcon'
  label: string
  onPress: () => void
}

/** A small button beside a value. */
export const RoundButton = ({ icon, label, onPress }: Props) => (
  <Touchable accessibilityRole="button" accessibilityLabel={label} onPress={onPress} style={tw`-m-1.5 p-1.5`}>
    <View style={tw`h-8 w-8 items-center justify-center rounded-full bg-black-5`}>
      <Icon icon={icon} size={16} fill={colors.black[1]} />
    </View>
  </Touchable>
)
