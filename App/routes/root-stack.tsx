import { useTranslation } from '~/packages/localisation'
import { BottomSheetComponent, Stack, TabNavigation, withErrorBoundary } from '~/packages/navigation'
import { dialogRoutes } from './dialog-routes'
import { featureRoutes } from './feature-routes'
import { TabNavigationRoutes } from './tab-navigation-routes'

/** Each screen has a boundary of its own: when it fails, only it is replaced. */
const screens = featureRoutes.map(route => ({ ...route, component: withErrorBoundary(route.component) }))

const Tabs = () => <TabNavigation initialRouteName="Home" screens={TabNavigationRoutes} />

const BottomSheet = withErrorBoundary(BottomSheetComponent)

const above = { presentation: 'transparentModal', animation: 'none', headerShown: false } as const

export const RootStack = ({ initialRoute }: { initialRoute?: string }) => {
  useTranslation() // headers hold texts: they are made anew when the language changes
  return (
    <Stack.Navigator initialRouteName={initialRoute}>
      <Stack.Screen name="TabNavigator" component={Tabs} options={{ headerShown: false }} />
      {screens.map(({ options = {}, ...route }) => (
        <Stack.Screen key={route.name} {...route} options={options} />
      ))}
      <Stack.Screen name="BottomSheet" component={BottomSheet} options={above} />
      <Stack.Group screenOptions={above}>
        {dialogRoutes.map(route => (
          <Stack.Screen key={route.name} {...route} />
        ))}
      </Stack.Group>
    </Stack.Navigator>
  )
}
