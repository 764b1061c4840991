// eslint-disable-next-line no-restricted-imports -- the one place that gives them their types
import { StackActions as ActionsOfLibrary, type StackActionType } from '@react-navigation/native'
import type { ParamsOf, ScreenName } from './screens'

type ToScreen = <Name extends ScreenName>(name: Name, ...params: ParamsOf<Name>) => StackActionType

/** The library's actions, which here know the screens: `navigation.dispatch(StackActions.push('SelectSlot'))`. */
export const StackActions = ActionsOfLibrary as Omit<typeof ActionsOfLibrary, 'push' | 'replace' | 'popTo'> &
  Record<'push' | 'replace' | 'popTo', ToScreen>
