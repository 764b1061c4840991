import { Platform, Text, View } from 'react-native'
import { tw } from '~/packages/theme'
import { Icon, Touchable } from '../../atoms'
import { ICON_COLOR_VARIANTS, TEXT_VARIANTS } from './variants'

interface Props {
  text?: string
  icon?: string
  selectedIcon?: string
  /** The tab is the one that is shown. */
  active?: boolean
  /** How many things have not been seen. */
  notification?: number
  onPress?: () => void
  testID?: string
  accessibilityLabel?: string
}

/** One button of the tab bar. */
export const TabNavigationItem = ({
  text,
  icon,
  selectedIcon,
  active = false,
  notification = 0,
  onPress,
  testID,
  accessibilityLabel = text,
}: Props) => {
  const variant = active ? 'active' : 'default'

  return (
    <Touchable
      testID={testID}
      // In the browser a tab bar may hold nothing but tabs; on phones they are announced as selected buttons.
      accessibilityRole={Platform.OS === 'web' ? 'tab' : 'button'}
      aria-selected={active}
      accessibilityLabel={accessibilityLabel}
      onPress={onPress}
      // A short label alone would be too narrow to hit. Above the icon there is room for the number.
      style={tw`-mx-3 px-3 pt-[21px]`}
    >
      <View style={tw`items-center justify-between`}>
        <Icon icon={active ? selectedIcon : icon} size={24} fill={ICON_COLOR_VARIANTS[variant]} />
        <Text numberOfLines={1} allowFontScaling={false} style={tw`font-regular ${TEXT_VARIANTS[variant]} leading-4`}>
          {text}
        </Text>
        {notification > 0 && (
          <View
            testID="notificationIcon"
            style={tw`absolute -right-3.5 -top-[19px] h-6 w-6 justify-center rounded-full bg-btn-primary`}
          >
            <Text allowFontScaling={false} style={tw`font-regular text-center text-btn-primary-text`}>
              {notification > 9 ? '9+' : notification}
            </Text>
          </View>
        )}
      </View>
    </Touchable>
  )
}
