import type { NavigatorScreenParams, RouteProp } from '@react-navigation/native'
import type { AlertParams, ConfirmParams } from './global-dialogs/dialog-params'

/** The tabs: `navigate('TabNavigator', { screen: 'Cases' })`. */
export interface TabParamList {
  Home: { initialSelectedPetId?: number } | undefined
  Cases: undefined
  Animals: undefined
  Shop: undefined
  Account: undefined
}

declare global {
  namespace ReactNavigation {
    /**
     * The screens and their parameters. Each feature names its own beside its route table, and opens those of others by
     * name: `useNavigation().navigate('SelectSlot')`.
     */
    interface RootParamList {
      TabNavigator: NavigatorScreenParams<TabParamList> | undefined
      BottomSheet: {
        initialRouteName: SheetPageName
        snapPoints?: (number | string)[] | null
        [pageParam: string]: unknown
      }
      Alert: AlertParams
      Confirm: ConfirmParams
      NetworkErrorDialog: undefined
      ServerUnreachableDialog: undefined
      UnauthorizedDialog: undefined
      /** What was asked for, to be asked for again. */
      CheckinFailedDialog: { caseId?: number; ignoreTimeConstraint?: boolean } | undefined
    }
    /** The pages of bottom sheets, named by the features too. */
    // eslint-disable-next-line @typescript-eslint/no-empty-object-type -- the features fill it
    interface SheetParamList {}
  }
}

type Screens = ReactNavigation.RootParamList

export type ScreenName = keyof Screens
export type SheetPageName = keyof ReactNavigation.SheetParamList

/** What follows a screen's name where it is opened: its parameters, which may be left out if the screen allows it. */
export type ParamsOf<Name extends ScreenName> = undefined extends Screens[Name]
  ? [params?: Screens[Name]]
  : [params: Screens[Name]]

/** The route of a screen: `useRoute<ScreenRoute<'CaseDetails'>>()`. */
export type ScreenRoute<Name extends ScreenName> = RouteProp<Pick<Screens, Name>, Name>

/** A screen to open, with its parameters. */
export type ScreenTarget = { [Name in ScreenName]: { name: Name; params?: Screens[Name] } }[ScreenName]
