import { AccessibilityInfo, Platform } from 'react-native'
import type { FocusScreenReader } from './types'

export const focusScreenReader: FocusScreenReader = view => {
  if (view && Platform.OS === 'android') AccessibilityInfo.sendAccessibilityEvent(view, 'focus')
}
