import type { ReactNode } from 'react'
import { View } from 'react-native'
import { tw } from '~/packages/theme'

/**
 * In the browser the gesture library comes with the screens that need it, which bring a root of their own. Screen readers
 * jump here to reach what is in front: the screens behind it are hidden from them.
 */
export const GestureRoot = ({ children }: { children: ReactNode }) => (
  <View role="main" style={tw`flex-1`}>
    {children}
  </View>
)
