import { createBottomTabNavigator } from '@react-navigation/bottom-tabs'
import { useTranslation } from '~/packages/localisation'
import { createTabHeader } from '../headers/create-header'
import { TabBarButton } from './tab-bar-button'
import { getTabTitleKeys, type TabRoute } from './tab-routes'

const Tab = createBottomTabNavigator()

interface Props {
  initialRouteName: string
  screens: TabRoute[]
}

export const TabNavigation = ({ initialRouteName, screens }: Props) => {
  const { t } = useTranslation()

  return (
    <Tab.Navigator
      initialRouteName={initialRouteName}
      screenOptions={{ lazy: true, tabBarButton: props => <TabBarButton {...props} screens={screens} /> }}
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
