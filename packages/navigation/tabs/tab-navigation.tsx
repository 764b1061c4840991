import { createBottomTabNavigator } from '@react-navigation/bottom-tabs'
import { useIsFocused } from '@react-navigation/native'
import type { PropsWithChildren } from 'react'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useTranslation } from '~/packages/localisation'
import { useColumnMargin } from '~/packages/ui-kit'
import { ScreenFocus } from '../screen-focus'
import { createTabHeader } from '../headers/create-header'
import { TabBarButton } from './tab-bar-button'
import { getTabTitleKeys, type TabRoute } from './tab-routes'

const Tab = createBottomTabNavigator()

/** An icon with its label and its number needs more than the library gives. */
const BAR_HEIGHT = 66

const TabLayout = ({ children }: PropsWithChildren) => (
  <>
    {children}
    <ScreenFocus isFocused={useIsFocused()} />
  </>
)
const tabLayout = (tab: PropsWithChildren) => <TabLayout {...tab} />

interface Props {
  initialRouteName: string
  screens: TabRoute[]
}

export const TabNavigation = ({ initialRouteName, screens }: Props) => {
  const { t } = useTranslation()
  const { bottom, left, right } = useSafeAreaInsets()
  const sideMargin = Math.max(useColumnMargin(), left, right)

  return (
    <Tab.Navigator
      initialRouteName={initialRouteName}
      screenLayout={tabLayout}
      screenOptions={{
        lazy: true,
        tabBarStyle: { height: BAR_HEIGHT + bottom, paddingHorizontal: sideMargin },
        tabBarButton: props => <TabBarButton {...props} screens={screens} />,
      }}
    >
      {screens.map(({ name, component, headerBackground, params }) => {
        const header = getTabTitleKeys(name)?.header
        return (
          <Tab.Screen
            key={name}
            name={name}
            component={component}
            initialParams={params}
            options={createTabHeader({ headerShown: !!header, title: header && t(header), headerBackground })}
          />
        )
      })}
    </Tab.Navigator>
  )
}
