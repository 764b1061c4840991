import type { RefObject } from 'react'
import type { View } from 'react-native'

/** The phone's gestures leave a scroll view alone once another has begun. */
export const useKeepPageStill = (_view: RefObject<View | null>, _isHeld: boolean) => {}
