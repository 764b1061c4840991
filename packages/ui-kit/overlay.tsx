import { Fragment, type PropsWithChildren } from 'react'
import { Platform } from 'react-native'
import { FullWindowOverlay } from 'react-native-screens'

/** Lies over all screens and dialogs. On an iPhone only a window of its own does. */
export const Overlay =
  Platform.OS === 'ios' ? FullWindowOverlay : ({ children }: PropsWithChildren) => <Fragment>{children}</Fragment>
