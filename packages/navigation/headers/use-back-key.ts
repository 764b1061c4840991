import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useEffect, useRef } from 'react'
import { onBackButton } from '~/packages/platform/back-button'

/** What Android's and the browser's own back buttons do, and all that they do, while the screen has the focus. */
export const useBackKey = (onPress: () => void) => {
  const latest = useRef(onPress)
  useEffect(() => {
    latest.current = onPress
  })
  // Registered once: a dialog that has opened since is asked before it.
  useFocusEffect(
    useCallback(
      () =>
        onBackButton(() => {
          latest.current()
          return true
        }),
      [],
    ),
  )
}
