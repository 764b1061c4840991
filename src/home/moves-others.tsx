import { useRef, type PropsWithChildren } from 'react'
import { View } from 'react-native'
import { layVeil } from '~/packages/ui-kit/atoms'

interface Props extends PropsWithChildren {
  /** What the owner has asked for. With another one they expect another screen. */
  subject?: string
}

/** News make it grow or shrink while the owner looks. What that moves takes no press that was meant for something else. */
export const MovesOthers = ({ subject, children }: Props) => {
  const last = useRef<{ subject?: string; height: number }>(undefined)
  return (
    <View
      onLayout={({ nativeEvent }) => {
        const { height } = nativeEvent.layout
        const before = last.current
        if (before && before.subject === subject && before.height !== height) layVeil()
        last.current = { subject, height }
      }}
    >
      {children}
    </View>
  )
}
