import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useRef } from 'react'
import { Platform, type View } from 'react-native'
import { focusScreenReader } from '~/packages/platform/screen-reader'

const FOCUS_DELAY_MS = 200

/** Android's screen reader stays where it was when a screen opens; this turns it to the view with `focusRef`. */
export const useAccessibilityFocus = () => {
  const focusRef = useRef<View>(null)

  useFocusEffect(
    useCallback(() => {
      if (Platform.OS !== 'android') return
      const timer = setTimeout(() => {
        if (focusRef.current) focusScreenReader(focusRef.current)
      }, FOCUS_DELAY_MS)
      return () => clearTimeout(timer)
    }, []),
  )

  return { focusRef }
}
