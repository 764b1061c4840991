import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useRef } from 'react'
import type { View } from 'react-native'
import { focusScreenReader } from '~/packages/platform/screen-reader'

const FOCUS_DELAY_MS = 200

/** A screen reader may stay where it was when a screen opens; this turns it to the view with `focusRef`. */
export const useAccessibilityFocus = () => {
  const focusRef = useRef<View>(null)

  useFocusEffect(
    useCallback(() => {
      const timer = setTimeout(() => focusScreenReader(focusRef.current), FOCUS_DELAY_MS)
      return () => clearTimeout(timer)
    }, []),
  )

  return { focusRef }
}
