import type { PropsWithChildren } from 'react'
import { createPortal } from 'react-dom'
import { View, type ViewStyle } from 'react-native'

/** Lies over all screens and dialogs, which React Native Web puts at 9999. */
export const Overlay = ({ children }: PropsWithChildren) =>
  createPortal(
    <View pointerEvents="box-none" style={overAll}>
      {children}
    </View>,
    document.body,
  )

const overAll = { position: 'fixed', top: 0, left: 0, right: 0, zIndex: 10_000 } as unknown as ViewStyle
