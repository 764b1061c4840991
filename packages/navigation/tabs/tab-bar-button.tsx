import type { BottomTabBarButtonProps } from '@react-navigation/bottom-tabs'
import { useRoute } from '@react-navigation/native'
import { View } from 'react-native'
import { useTranslation } from '~/packages/localisation'
import { tw } from '~/packages/theme'
import { TabNavigationItem } from '~/packages/ui-kit/molecules'
import { connections } from '../feature-connections'
import { getTabTitleKeys, type TabRoute } from './tab-routes'
import { useShopNavigation } from './use-shop-navigation'

type Props = Pick<BottomTabBarButtonProps, 'aria-selected' | 'onPress'> & { screens: TabRoute[] }

export const TabBarButton = ({ screens, onPress, 'aria-selected': isActive }: Props) => {
  const { t } = useTranslation()
  const { name } = useRoute()
  const unseenNotifications = connections.useUnseenNotifications()
  const { navigateToShop } = useShopNavigation()
  const position = screens.findIndex(screen => screen.name === name)
  const screen = screens[position]
  const label = getTabTitleKeys(name)?.label
  const text = label ? t(label) : ''

  return (
    <View style={tw`grow items-center`}>
      <TabNavigationItem
        testID={`TabNavigationItem_${name}`}
        text={text}
        accessibilityLabel={`${text}, Tab ${position + 1} of ${screens.length}`}
        icon={screen?.icon ?? 'HomeIcon'}
        selectedIcon={screen?.selectedIcon ?? 'HomeSelectedIcon'}
        active={!!isActive}
        notification={name === 'Animals' && unseenNotifications > 0 ? unseenNotifications : undefined}
        onPress={name === 'Shop' ? navigateToShop : () => onPress?.({} as never)}
      />
    </View>
  )
}
