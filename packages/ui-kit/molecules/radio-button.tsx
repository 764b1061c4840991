import { View } from 'react-native'
import { colors, tw } from '~/packages/theme'
import { Icon, Touchable, Typography } from '../atoms'
import { useFollowingState } from '../use-following-state'

interface Props {
  text?: string
  checked?: boolean
  disabled?: boolean
  onChange?: (isChecked: boolean) => void
}

export const RadioButton = ({ text, checked = false, disabled = false, onChange }: Props) => {
  const [isChecked, setIsChecked] = useFollowingState(checked)
  const toggle = () => {
    onChange?.(!isChecked)
    setIsChecked(!isChecked)
  }

  return (
    <Touchable
      accessibilityRole="radio"
      aria-checked={isChecked}
      disabled={disabled}
      onPress={toggle}
      style={tw`-m-2.5 flex-row p-2.5`}
    >
      <Icon
        icon={isChecked ? 'RadioButtonSelectedIcon' : 'RadioButtonIcon'}
        size={24}
        fill={disabled ? colors.black[3] : isChecked ? colors.accent : colors.icon.default}
      />
      {!!text && (
        <View style={tw`ml-[15px] shrink justify-center`}>
          <Typography
            type="body"
            text={text}
            disabled={disabled}
            extraStyle={disabled ? '' : 'text-typography-primary'}
          />
        </View>
      )}
    </Touchable>
  )
}
