/*
 * Gives the gesture handlers below it the root view they need, stretched to fill its parent.
 */
import type { ReactNode } from 'react'
import { GestureHandlerRootView } from 'react-native-gesture-handler'
import { tw } from '~/packages/theme'

export const GestureRoot = ({ children }: { children: ReactNode }) => (
  <GestureHandlerRootView style={tw`flex-1`}>{children}</GestureHandlerRootView>
)
