import { View } from 'react-native'
import { tw } from '~/packages/theme'
import { Icon, LoadingSpinner, Touchable } from '../../atoms'
import { SizedText } from '../../atoms/typography/sized-text'
import { BUTTON_VARIANTS, LABEL_FONT } from './button-variants'

const ICON_SIZE = 24

interface Props {
  text?: string
  onPress?: () => void
  type?: 'primary' | 'secondary' | 'tertiary'
  /** On a dark ground. */
  inverted?: boolean
  disabled?: boolean
  /** A spinner takes the icon's place, and presses are ignored. */
  isLoading?: boolean
  /** For what can't be undone. */
  danger?: boolean
  icon?: { key: string; position?: 'left' | 'right'; testID?: string }
  /** Classes that win over the button's own. */
  extraContainerStyle?: string
  testID?: string
}

export const Button = ({
  text,
  onPress,
  type = 'primary',
  inverted = false,
  disabled = false,
  isLoading = false,
  danger = false,
  icon,
  extraContainerStyle = '',
  testID,
}: Props) => {
  const variants = BUTTON_VARIANTS[type][inverted ? 'inverted' : 'default']
  const isOff = disabled || isLoading
  const { container, text: textColor } = variants[isOff ? 'disabled' : danger ? 'danger' : 'active']
  const { iconColor } = variants[danger ? 'danger' : isOff ? 'disabled' : 'active']

  const iconAt = (position: 'left' | 'right', margin: string) =>
    icon?.position === position &&
    !isLoading && (
      <View style={tw`${margin}`}>
        <Icon icon={icon.key} size={ICON_SIZE} fill={iconColor} testID={icon.testID} />
      </View>
    )

  return (
    <Touchable
      testID={testID}
      accessibilityRole="button"
      aria-busy={isLoading}
      disabled={isOff}
      onPress={onPress}
      style={tw`min-h-11 flex-row items-center justify-center rounded-btn border px-4 py-[9px] ${container} ${extraContainerStyle}`}
    >
      {isLoading && <LoadingSpinner size={ICON_SIZE} fill={iconColor} extraStyle={tw`mr-3 justify-center`} />}
      {iconAt('left', 'mr-4')}
      <SizedText style={tw`min-w-0 shrink text-center ${LABEL_FONT[type]} ${textColor}`}>{text}</SizedText>
      {iconAt('right', 'ml-4')}
    </Touchable>
  )
}
