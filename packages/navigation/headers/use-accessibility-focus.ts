import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useRef } from 'react'
import { AccessibilityInfo, Platform, type View } from 'react-native'

const FOCUS_DELAY_MS = 200

/** Android's screen reader stays where it was when a screen opens; this turns it to the view with `focusRef`. */
export const useAccessibilityFocus = () => {
  const focusRef = useRef<View>(null)

  useFocusEffect(
    useCallback(() => {
      if (Platform.OS !== 'android') return
      const timer = setTimeout(() => {
        if (focusRef.current) AccessibilityInfo.sendAccessibilityEvent(focusRef.current, 'focus')
      }, FOCUS_DELAY_MS)
      return () => clearTimeout(timer)
    }, []),
  )

  return { focusRef }
}
