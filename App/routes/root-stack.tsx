import { useTranslation } from '~/packages/localisation'
import { BottomSheetComponent, Stack, TabNavigation, withErrorBoundary } from '~/packages/navigation'
import { dialogRoutes } from './dialog-routes'
import { featureRoutes } from './feature-routes'
import { TabNavigationRoutes } from './tab-navigation-routes'

const Tabs = () => <TabNavigation initialRouteName="Home" screens={TabNavigationRoutes} />

/** Each screen has a boundary of its own: when it fails, only it is replaced. */
const CreatedRoutesFromFeatures = featureRoutes.map(({ name, component, options = {} }) => (
  <Stack.Screen key={name} name={name} component={withErrorBoundary(component)} options={options} />
))

const above = { presentation: 'transparentModal', animation: 'none', headerShown: false } as const

const BottomSheetStack = (
  <Stack.Screen name="BottomSheet" component={withErrorBoundary(BottomSheetComponent)} options={above} />
)

const ModalStackGroup = (
  <Stack.Group screenOptions={above}>
    {dialogRoutes.map(route => (
      <Stack.Screen key={route.name} {...route} />
    ))}
  </Stack.Group>
)

export const RootStack = ({ initialRoute }: { initialRoute?: string }) => {
  useTranslation() // headers hold texts: they are made anew when the language changes
  return (
    <Stack.Navigator initialRouteName={initialRoute}>
      <Stack.Screen name="TabNavigator" component={Tabs} options={{ headerShown: false }} />
      {CreatedRoutesFromFeatures}
      {BottomSheetStack}
      {ModalStackGroup}
    </Stack.Navigator>
  )
}
