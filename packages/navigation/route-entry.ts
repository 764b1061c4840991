import type { ParamListBase, RouteProp } from '@react-navigation/native'
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack'
import type { ComponentType } from 'react'
import type { ScreenName, SheetPageName } from './screens'

// eslint-disable-next-line @typescript-eslint/no-explicit-any -- each screen names the parameters that it takes
export type ScreenComponent = ComponentType<any>

/** One screen of a feature, as the root stack takes it. */
export interface RouteEntry {
  /** Named, with its parameters, in `RootParamList`. */
  name: ScreenName
  component: ScreenComponent
  /** A function where they hold a text, so that the header follows the language. */
  options?:
    NativeStackNavigationOptions | ((screen: { route: RouteProp<ParamListBase> }) => NativeStackNavigationOptions)
}

/** One page of a bottom sheet. */
export interface SheetPage {
  /** Named, with its parameters, in `SheetParamList`. */
  name: SheetPageName
  component: ScreenComponent
}
