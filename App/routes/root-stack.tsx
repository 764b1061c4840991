import { Platform } from 'react-native'
import { useTranslation } from '~/packages/localisation'
import { BottomSheetComponent, Stack, TabNavigation, withErrorBoundary } from '~/packages/navigation'
import { dialogRoutes } from './dialog-routes'
import { featureRoutes } from './feature-routes'
import { TabNavigationRoutes } from './tab-navigation-routes'

/** Each screen has a boundary of its own: when it fails, only it is replaced. */
const tabs = TabNavigationRoutes.map(tab => ({ ...tab, component: withErrorBoundary(tab.component) }))

const Tabs = () => <TabNavigation initialRouteName="Home" screens={tabs} />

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

/** Else an iPhone would open a screen above a dialog as a sheet, and take it out of there when the dialog goes. */
const ordinary = Platform.OS === 'web' ? undefined : ({ screenOptions: { presentation: 'card' } } as const)

export const RootStack = ({ initialRoute }: { initialRoute?: string }) => {
  useTranslation() // headers hold texts: they are made anew when the language changes
  return (
    <Stack.Navigator initialRouteName={initialRoute} {...ordinary}>
      <Stack.Screen name="TabNavigator" component={Tabs} options={{ headerShown: false }} />
      {CreatedRoutesFromFeatures}
      {BottomSheetStack}
      {ModalStackGroup}
    </Stack.Navigator>
  )
}
