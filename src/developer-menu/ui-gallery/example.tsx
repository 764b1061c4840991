import type { PropsWithChildren } from 'react'
import { View } from 'react-native'
import { tw } from '~/packages/theme'

interface Props extends PropsWithChildren {
  /** On the ground that the component is made for. */
  on?: 'main' | 'light' | 'dark'
  /** What it holds can't be used, so its colours may be faint. */
  isDisabled?: boolean
}

/** One state of a component, or several that belong together. */
export const Example = ({ on = 'light', isDisabled = false, children }: Props) => (
  <View role="group" aria-disabled={isDisabled} style={tw`rounded-medium bg-${on} px-6 py-3`}>
    {children}
  </View>
)
