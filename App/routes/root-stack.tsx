import { Platform } from 'react-native'
import { useTranslation } from '~/packages/localisation'
import { BottomSheetComponent, Stack, TabNavigation, withErrorBoundary } from '~/packages/navigation'
import { dialogRoutes } from './dialog-routes'
import { featureRoutes } from './feature-routes'
import { TabNavigationRoutes } from './tab-navigation-routes'

/** Each screen has a boundary of its own: when it fails, only it is replaced. */
const tabs = TabNavigationRoutes.map(tab => ({ ...tab, component: withErrorBoundary(tab.component) }))

export const CreatedTabNavigationRoutes = ({ initialRouteName }: { initialRouteName: string }) => (
  <Stack.Screen name="TabNavigator" options={{ headerShown: false }}>
    {() => <TabNavigation initialRouteName={initialRouteName} screens={tabs} />}
  </Stack.Screen>
)

// Once: made anew while drawing, it would draw all tabs anew.
const tabNavigator = CreatedTabNavigationRoutes({ initialRouteName: 'Home' })

export const CreatedRoutesFromFeatures = featureRoutes.map(({ name, component, options = {} }) => (
  <Stack.Screen key={name} name={name} component={withErrorBoundary(component)} options={options} />
))

const above = { presentation: 'transparentModal', animation: 'none', headerShown: false } as const

export const BottomSheetStack = (
  <Stack.Screen name="BottomSheet" component={withErrorBoundary(BottomSheetComponent)} options={above} />
)

export const ModalStackGroup = (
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
      {tabNavigator}
      {CreatedRoutesFromFeatures}
      {BottomSheetStack}
      {ModalStackGroup}
    </Stack.Navigator>
  )
}
